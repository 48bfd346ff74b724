import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { ItemCard } from '@/design/components/ItemCard';
import { Rows } from '@/design/lists/Rows';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { WarningIcon } from '@/icons';
import { shouldShowNewOrUpdateBadge } from '../consents';
import type { ConsentOption } from '../types';
import { PrivacyItemCard } from './PrivacyItemCard';

type Props = {
  /**
   * Set this inside another scroll view. On iOS, the list would otherwise react to a drag itself, and the page around it might
   * not scroll.
   */
  isInScrollView?: boolean;
  /** Rendered before the first consent. The introduction scrolls with the consents. */
  introduction?: ReactNode;
  privacyItems: readonly ConsentOption[];
  personalDetailsText: string;
  showToggleWarning: boolean;
  onReadMore: (consent: ConsentOption) => void;
  onToggle: (consent: ConsentOption) => void;
  /** If true, no badges are shown, because all consents are new for this customer. */
  isNewUser: boolean;
};

export function PrivacyList({ privacyItems, onReadMore, onToggle, isNewUser, ...props }: Props) {
  const { t } = useTranslation();

  return (
    <ScrollView
      {...accessibility('privacy_settings_scroll_view')}
      scrollEnabled={!props.isInScrollView}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      {props.introduction}
      <Rows of={privacyItems} keyOf={({ id }) => id}>
        {(consent, index) => {
          const badge = shouldShowNewOrUpdateBadge(consent);
          return (
            <PrivacyItemCard
              consent={consent}
              accessibilityId={String(index)}
              showNewBadge={badge !== '' && !isNewUser}
              badgeLabel={badge}
              onReadMore={() => onReadMore(consent)}
              onToggle={() => onToggle(consent)}
            />
          );
        }}
      </Rows>
      <ItemCard accessibilityId="footer_info" description={props.personalDetailsText.trimEnd()} />
      {props.showToggleWarning && (
        <View style={styles.warning}>
          <WarningIcon size={20} color={colors.tds_global_color_orange} />
          <Text style={styles.warningText}>{t('privacy.toggleOffWarning')}</Text>
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: spaces.tds_global_space_16 },
  warning: {
    flexDirection: 'row',
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_16,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_yellow_2,
  },
  warningText: { ...fonts.style.tds_ui_font_footnote_regular, flex: 1, lineHeight: 20 },
});
