import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { usePopToTopStackOnBlur } from '../hooks/tabStackHooks';
import { Routes } from '../routes';
import type { ScreenProps } from '../types';
import { screen, titled } from './Stack';
import { TabStack } from './TabStack';

export function OrdersNavigation({ navigation }: ScreenProps) {
  const { t } = useTranslation();
  const token = useAppSelector(selectAccountAccessToken);
  usePopToTopStackOnBlur(navigation, Routes.Orders, token);

  return (
    <TabStack options={{ animation: 'slide_from_right', animationTypeForReplace: 'pop' }}>
      {screen(
        Routes.OrderList,
        titled(t('order.title'), { headerLeftDisabled: true }),
        token ? Routes.OrderList : Routes.NoAccount,
      )}
    </TabStack>
  );
}
