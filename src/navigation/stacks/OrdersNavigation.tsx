import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { Routes } from '../routes';
import { screen, titled } from './Stack';
import { TabStack } from './TabStack';

export function OrdersNavigation() {
  const { t } = useTranslation();
  const token = useAppSelector(selectAccountAccessToken);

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
