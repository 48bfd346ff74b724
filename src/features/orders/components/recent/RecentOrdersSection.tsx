import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { spaces } from '@/design/tokens/spaces';
import { Section } from '@/features/catalogue/components/Section';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { useRecentOrders, useRecentOrdersAnalytics } from '../../hooks/recentOrdersHooks';
import { RecentOrdersList } from './RecentOrdersList';
import { RecentOrdersListSkeleton } from './skeletons';

type Props = {
  title?: string | null;
  /** Whether the page that contains this section is still loading. */
  loading?: boolean;
  positionOnPage?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

export function RecentOrdersSection({ title, loading, positionOnPage, containerStyle }: Props) {
  const { t } = useTranslation();
  const { recentOrdersList, hasRecentOrders } = useRecentOrders();
  const analytics = useRecentOrdersAnalytics(positionOnPage);
  if (!hasRecentOrders) return null;

  function seeAll(triggerType: string) {
    analytics.trackOnPressRecentOrdersViewAll(triggerType);
    navigate(Routes.OrderList);
  }

  return (
    <Section
      title={title || t('order.label.recentOrders')}
      loading={loading || recentOrdersList.length === 0}
      containerStyle={[styles.section, containerStyle]}
      onPressButton={seeAll}
      contentSkeleton={<RecentOrdersListSkeleton />}
      content={
        <RecentOrdersList
          data={recentOrdersList}
          trackOnPressItem={analytics.trackOnPressRecentOrdersItem}
          trackImpression={analytics.trackRecentOrdersImpression}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ section: { paddingVertical: spaces.tds_global_space_12 } });
