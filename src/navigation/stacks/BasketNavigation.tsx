import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { BC_ENABLE_STANDALONE_BASKET } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { resetPrevRouteAction } from '@/features/app/actions';
import { selectAppPreviousRoute } from '@/features/app/selectors';
import { Routes } from '../routes';
import type { ScreenProps } from '../types';
import { NO_HEADER, screen, titled } from './Stack';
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

  return (
    <TabStack options={{ animation: 'slide_from_right' }}>
      {screen(Routes.BasketMain, isWebPage ? NO_HEADER : titled(t('basket.title'), { onPressHeaderLeft }))}
    </TabStack>
  );
}
