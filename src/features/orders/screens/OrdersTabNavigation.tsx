import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { inOneGo, Later } from '@/core/Later';
import { useAppSelector } from '@/core/storeHooks';
import { accessibility } from '@/design/accessibility';
import { sharedStyles } from '@/design/sharedStyles';
import { TopTabBarSkeleton } from '@/design/topTabs/TopTabBar';
import { TopTab, TopTabs } from '@/design/topTabs/TopTabs';
import { OrderListSkeleton } from '../components/list/listParts';
import type { OrderListStatus } from '../constants';
import { STATUS_TABS } from '../orderRoutes';
import { OrderListScreen } from './OrderListScreen';

const TabsSkeleton = () => (
  <>
    <TopTabBarSkeleton />
    <OrderListSkeleton />
  </>
);

export function OrdersTabNavigation() {
  const { t } = useTranslation();
  const counts = useAppSelector((state) => state.order.tabs.totalAmounts);
  const countOf = (wanted: OrderListStatus) => counts.find(({ status }) => status === wanted)?.amount;
  const badges = Object.fromEntries(
    STATUS_TABS.filter((tab) => tab.hasBadge).map(({ name, status }) => [name, countOf(status)]),
  );

  return (
    <View style={sharedStyles.flex1} {...accessibility('order_list_tab_navigator')}>
      <Later wait={inOneGo} fallback={<TabsSkeleton />}>
        <TopTabs badges={badges}>
          {STATUS_TABS.map(({ name, title }) => (
            <TopTab key={name} name={name} component={OrderListScreen} options={{ title: t(title) }} />
          ))}
        </TopTabs>
      </Later>
    </View>
  );
}
