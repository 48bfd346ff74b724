/*
 * Reads the balance from the store and passes it to `children`, which decides how the number
 * looks. It requests the points only when the retry button is pressed, so the first load must be
 * started elsewhere.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { getCustomerLoyaltyPointsCountAction } from '../actions';
import { selectBalance, selectHasBalanceFailed } from '../selectors';

type Props = { height?: number; children: (points: number) => ReactNode };

/**
 * Renders the member's points. Shows a skeleton while the points are loading, and a retry button if they could not be loaded.
 */
export function Balance({ height = 20, children }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const points = useAppSelector(selectBalance);
  const hasFailed = useAppSelector(selectHasBalanceFailed);
  // Compares with `undefined` because 0 is a valid balance. This check comes before the failure
  // check, so points that are in the store stay visible even if the failure flag is set.
  if (points !== undefined) return children(points);
  if (!hasFailed)
    return (
      <CommonSkeletonPlaceholder layout={[{ key: 'balance', width: spaces.tds_global_space_100, height }]} />
    );
  return (
    <Pressable
      testID="balance_retry"
      role="button"
      hitSlop={spaces.tds_global_space_8}
      onPress={() => dispatch(getCustomerLoyaltyPointsCountAction())}
    >
      <Text style={{ ...fonts.style.tds_ui_font_medium_bold, color: colors.tds_global_color_red }}>
        {t('screens.retry')}
      </Text>
    </Pressable>
  );
}
