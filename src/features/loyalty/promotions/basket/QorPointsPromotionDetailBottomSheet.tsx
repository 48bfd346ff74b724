import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { InfoSheet, type SheetProps } from '@/features/basket/components/sheets/InfoSheet';
import { texts } from '@/features/basket/components/textStyles';
import type { PromotionSuggestion } from '@/features/basket/types';
import { CheckCircleFilledIcon, CircleFilledIcon, LoyaltyPointsSmall } from '@/icons';
import { inLanguage } from '@/localisation/language';
import { BADGE_VARIANTS, ProductBadge } from '../../components/ProductBadge';
import { PROMOTION_CONDITION_TYPE } from '../../constants';
import { TermLines } from '../components/terms';
import { useIsThai } from '../hooks/useShopper';
import { PROMOTIONS_STATUS_VARIANTS, StatusCardFace, statusLine, statusOf } from './StatusCardFace';

const MARK = 18;

const TIER_MARKS = {
  [PROMOTIONS_STATUS_VARIANTS.ONGOING]: () => <View style={styles.ring} />,
  [PROMOTIONS_STATUS_VARIANTS.APPLIED]: () => (
    <CheckCircleFilledIcon size={MARK} color={colors.tds_global_color_yellow} />
  ),
  [PROMOTIONS_STATUS_VARIANTS.DISABLED]: () => (
    <CircleFilledIcon size={MARK} color={colors.tds_global_color_grey_30} />
  ),
};

/** Shows only the current tier of the basket, because the service sends no list of tiers. */
function Tiered({ promotion }: { promotion: PromotionSuggestion }) {
  const { t } = useTranslation();
  const name = inLanguage(useIsThai(), promotion.campaignName, promotion.campaignNameTh);
  const Mark = TIER_MARKS[statusOf(promotion)];
  return (
    <>
      <ProductBadge
        type={BADGE_VARIANTS.TIERED_PROMOTION}
        content={t('loyalty.qorPointPromotions.promotionStatusCard.tieredPromotion')}
      />
      <View style={styles.row}>
        <Text style={[texts.medium, sharedStyles.flex1]}>
          {t('basket.estimatePointsInfoModal.modalTitle')}
        </Text>
        <LoyaltyPointsSmall />
        <Text style={[texts.body, texts.bold]}>{promotion.conditionDetail?.rewardValue}</Text>
      </View>
      <View style={styles.row}>
        <Mark />
        <View style={sharedStyles.flex1}>
          <Text style={texts.smallSemi}>{name}</Text>
          <Text style={texts.note}>{statusLine(t, promotion)}</Text>
        </View>
      </View>
    </>
  );
}

export function QorPointsPromotionDetailBottomSheet({
  promotion,
  ...sheet
}: SheetProps & { promotion: PromotionSuggestion }) {
  const { t } = useTranslation();
  const terms = inLanguage(useIsThai(), promotion.termsEn, promotion.termsTh);
  return (
    <InfoSheet {...sheet} title={t('loyalty.qorPointPromotions.promotionStatusCard.detailsBottomSheetTitle')}>
      {promotion.conditionType === PROMOTION_CONDITION_TYPE.THRESHOLD ? (
        <View style={styles.roomForShadow}>
          <StatusCardFace promotion={promotion} />
        </View>
      ) : (
        <Tiered promotion={promotion} />
      )}
      <Text style={texts.bodySemi}>{t('loyalty.megaLanding.banner.termsTitle')}</Text>
      {typeof terms === 'string' && terms !== '' && <TermLines terms={terms} />}
    </InfoSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
  ring: {
    width: MARK,
    height: MARK,
    borderWidth: 4,
    borderRadius: MARK / 2,
    borderColor: colors.tds_global_color_yellow,
  },
  roomForShadow: { padding: spaces.tds_global_space_4 },
});
