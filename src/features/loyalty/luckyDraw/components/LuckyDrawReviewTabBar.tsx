import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { pressTarget } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { inStickyRow } from '@/design/gestures/inStickyRow';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { Routes } from '@/navigation/routes';
import { TrackEventType } from '@/tracking/events';
import { resetLuckyDrawMyTicketsAction } from '../../actions';
import { luckyDrawEvent } from '../events';

export const LuckDrawTabs = {
  routes: [
    {
      name: Routes.LuckyDrawCampaignsTab,
      label: 'loyalty.luckyDraw.tabs.campaigns',
      accessibilityLabel: 'lucky_draw_campaigns_tab',
    },
    {
      name: Routes.LuckyDrawMyTicketsTab,
      label: 'loyalty.luckyDraw.tabs.myTickets',
      accessibilityLabel: 'lucky_draw_my_tickets_tab',
    },
  ],
} as const;

type Props = { tabName: string; onTabClick?: (tabName: string) => void; tovakCard?: string };

export function LuckyDrawReviewTabBar({ tabName, onTabClick, tovakCard = '' }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();

  function choose(pageName: string) {
    const isTickets = pageName === Routes.LuckyDrawMyTicketsTab;
    dispatch(
      luckyDrawEvent(isTickets ? 'SEE_MY_TICKETS' : 'SEE_CAMPAIGNS', {
        eventType: TrackEventType.VIEW,
        pageName,
        tovakCard,
      }),
    );
    if (pageName === tabName) return;
    onTabClick?.(pageName);
    if (!isTickets) dispatch(resetLuckyDrawMyTicketsAction());
  }

  return (
    <View role="tablist" style={styles.bar}>
      {LuckDrawTabs.routes.map(({ name, label, accessibilityLabel }) => (
        <Pressable
          key={name}
          {...pressTarget(accessibilityLabel)}
          {...inStickyRow}
          role="tab"
          aria-selected={name === tabName}
          onPress={() => choose(name)}
          style={[styles.tab, name === tabName ? styles.chosenTab : sharedStyles.divider]}
        >
          <Text style={name === tabName ? styles.chosenLabel : fonts.style.tds_ui_font_body_regular}>
            {t(label)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: spaces.tds_global_space_20,
    backgroundColor: colors.tds_global_color_white,
  },
  tab: { flex: 1, height: spaces.tds_global_space_48, alignItems: 'center', justifyContent: 'center' },
  chosenTab: { borderBottomWidth: 2, borderColor: colors.tds_global_color_red },
  chosenLabel: { ...fonts.style.tds_ui_font_body_semi, color: colors.tds_global_color_red },
});
