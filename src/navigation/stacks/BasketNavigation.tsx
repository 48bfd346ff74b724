import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ADDRESS_LIST_V2_ENABLED, BC_ENABLE_STANDALONE_BASKET } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { colors } from '@/design/tokens/colors';
import { resetPrevRouteAction } from '@/features/app/actions';
import { selectAppPreviousRoute } from '@/features/app/selectors';
import { useIsAddressHintPending } from '@/features/basket/hooks/useIsAddressHintPending';
import { Header, type HeaderProps } from '../headers/Header';
import { Routes } from '../routes';
import type { ScreenProps } from '../types';
import { NO_HEADER, type Options, screen } from './Stack';
import { TabStack } from './TabStack';

export function BasketNavigation({ navigation }: ScreenProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isWebPage = useFeatureToggle(BC_ENABLE_STANDALONE_BASKET);
  const cameFromAddresses = useAppSelector(selectAppPreviousRoute) === Routes.AddressList;

  function onPressHeaderLeft() {
    if (!cameFromAddresses) return navigation.goBack();
    navigation.navigate(Routes.Shopping);
    dispatch(resetPrevRouteAction());
  }

  const options: Options = {
    title: t('basket.title'),
    header: (props) => <BasketHeader {...props} headerRightDisabled onPressHeaderLeft={onPressHeaderLeft} />,
  };

  return (
    <TabStack options={{ animation: 'slide_from_right' }}>
      {screen(Routes.BasketMain, isWebPage ? NO_HEADER : options)}
    </TabStack>
  );
}

/** It dims with the screen below it. */
function BasketHeader(props: HeaderProps) {
  const isHinting = useIsAddressHintPending();
  const hasAddressList = useFeatureToggle(ADDRESS_LIST_V2_ENABLED);
  return (
    <View>
      <Header {...props} />
      {isHinting && hasAddressList && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
    </View>
  );
}

const styles = StyleSheet.create({ veil: { backgroundColor: colors.tds_global_color_black_50 } });
