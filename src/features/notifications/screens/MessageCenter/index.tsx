import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { sharedStyles } from '@/design/sharedStyles';
import { TopTab, TopTabs } from '@/design/topTabs/TopTabs';
import { OnceIdentified } from '@/features/account/components/OnceIdentified';
import { Routes } from '@/navigation/routes';
import { NotificationDisplayStatus } from '../../constants';
import { selectNotification } from '../../selectors';
import { NotificationsHistoryScreen } from './NotificationsHistoryScreen';

const { ALL, PROMOTION, ALERT } = NotificationDisplayStatus;

const TABS = [
  { name: Routes.NotificationsAll, title: 'notification.label.all', status: ALL, count: 'allType' },
  {
    name: Routes.NotificationsPromotion,
    title: 'notification.label.promotions',
    status: PROMOTION,
    count: 'promotionType',
  },
  { name: Routes.NotificationsAlert, title: 'notification.label.alerts', status: ALERT, count: 'alertType' },
] as const;

export function NotificationTabNavigation() {
  const { t } = useTranslation();
  const counts = useAppSelector((state) => selectNotification(state).unreadCountInfo);

  return (
    <View testID="notification_list_tab_navigator" style={sharedStyles.flex1}>
      <OnceIdentified>
        <TopTabs
          inlineBadges
          badges={Object.fromEntries(TABS.map(({ name, count }) => [name, counts[count]]))}
        >
          {TABS.map(({ name, title, status }) => (
            <TopTab key={name} name={name} options={{ title: t(title) }}>
              {() => <NotificationsHistoryScreen status={status} />}
            </TopTab>
          ))}
        </TopTabs>
      </OnceIdentified>
    </View>
  );
}
