import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { texts } from '@/features/basket/components/textStyles';
import type { PromotionSuggestion, PromotionSuggestionGroup } from '@/features/basket/types';
import { WarningIconNew } from '@/icons';
import { inLanguage } from '@/localisation/language';
import { Events, trackBasketClick } from '../events';
import { useIsThai } from '../hooks/useShopper';
import { QorPointsPromotionDetailBottomSheet } from './QorPointsPromotionDetailBottomSheet';
import { StatusCardFace } from './StatusCardFace';

/** Shows the progress of a promotion. A press opens the promotion's details. */
export function PromotionStatusCard({ promotion }: { promotion: PromotionSuggestion }) {
  const [isOpen, setOpen] = useState(false);

  function open() {
    const { campaignName, campaignNameTh } = promotion;
    trackBasketClick(Events.SEE_PROMOTION_SUGGESTION_DETAIL, {
      campaignNameTh: campaignNameTh ?? '',
      campaignNameEn: campaignName ?? '',
    });
    setOpen(true);
  }

  return (
    <>
      <Pressable role="button" testID="promotion_status_card" onPress={open}>
        <StatusCardFace promotion={promotion} hasChevron />
      </Pressable>
      <QorPointsPromotionDetailBottomSheet
        promotion={promotion}
        visible={isOpen}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

/** Shows a group of promotions. Only one promotion of the group applies at a time. */
export function GroupCampaignsProgress({
  groupPromotions: group,
}: {
  groupPromotions: PromotionSuggestionGroup;
}) {
  const { t } = useTranslation();
  const name = inLanguage(useIsThai(), group.groupName, group.groupNameTh);
  return (
    <View style={styles.group}>
      <View style={styles.header}>
        <Text style={[texts.mediumSemi, sharedStyles.flex1]}>{name}</Text>
        <WarningIconNew size={14} />
        <Text style={texts.note}>{t('loyalty.qorPointPromotions.groupCampaign.headerInfo')}</Text>
      </View>
      <Rows of={group.promotions}>{(promotion) => <PromotionStatusCard promotion={promotion} />}</Rows>
    </View>
  );
}

const styles = StyleSheet.create({
  group: {
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_12,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_16,
    borderColor: colors.tds_global_color_grey_20,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_4 },
});
