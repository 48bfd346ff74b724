import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatPriceWithoutDecimal } from '@/core/money';
import { ownValue } from '@/core/ownValue';
import { Text } from '@/design/atoms/Text';
import { imageAssets } from '@/design/images/imageAssets';
import { HorizontalScrollList } from '@/design/molecules/HorizontalScrollList';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import {
  LoyaltyPointsIconV3,
  TierBlueDiamond,
  TierBronze,
  TierDiamond,
  TierGold,
  TierGreyDiamond,
  TierPinkDiamond,
  TierPlatinum,
  TierSilver,
} from '@/icons';
import {
  CAMPAIGN_TIER_CAROUSEL_HEIGHT,
  CAMPAIGN_TIER_CAROUSEL_WIDTH,
  CAMPAIGN_TIER_ICON_SIZE,
} from '../../constants';
import { CampaignTiersRewardType } from '../../loyaltyEnums';
import type { TierRow } from '../signUpDetails';
import type { TierBadge } from '../tiers';

const badge = (Icon: TierBadge) => <Icon size={CAMPAIGN_TIER_ICON_SIZE} />;

const TIER_ICON_MAP = {
  TierBronze: badge(TierBronze),
  TierSilver: badge(TierSilver),
  TierGold: badge(TierGold),
  TierPlatinum: badge(TierPlatinum),
  TierDiamond: badge(TierDiamond),
  TierGreyDiamond: badge(TierGreyDiamond),
  TierBlueDiamond: badge(TierBlueDiamond),
  TierPinkDiamond: badge(TierPinkDiamond),
  TierPelvarPlus: (
    <Image source={imageAssets.pelvarPlusLogo} resizeMode="contain" style={{ width: 48, height: 42 }} />
  ),
};

type Props = { items: readonly TierRow[]; loading?: boolean; containerStyle?: StyleProp<ViewStyle> };

export const CampaignTierCarouselList = ({ items, ...list }: Props) => (
  <HorizontalScrollList
    {...list}
    data={items}
    renderItem={(item) => <CampaignTierCarouselItem item={item} />}
    rowsAmount={1}
    itemWidth={CAMPAIGN_TIER_CAROUSEL_WIDTH}
    itemHeight={CAMPAIGN_TIER_CAROUSEL_HEIGHT}
    itemsSpacingHorizontal={spaces.tds_global_space_8}
    itemsSpacingVertical={spaces.tds_global_space_8}
    spaceBetweenItems={spaces.tds_global_space_12}
    horizontalSpace={spaces.tds_global_space_16}
    showSlideIndicator={false}
  />
);

function CampaignTierCarouselItem({ item }: { item: TierRow }) {
  const { t } = useTranslation();
  const salesRange = item.sales
    .filter(Boolean)
    .map((amount) => item.currency + amount)
    .join(' - ');

  return (
    <View style={[styles.card, { borderColor: item.borderColor }]}>
      <View style={styles.header}>
        {ownValue(TIER_ICON_MAP, item.icon)}
        <Text
          style={fonts.style.tds_ui_font_heading_bold}
        >{`${t(item.name)} ${t('loyalty.signUpCampaign.tier')}`}</Text>
      </View>
      <Fact label={t('loyalty.campaignTierCard.pointsReward')}>
        <TierReward item={item} />
      </Fact>
      <Fact label={t('loyalty.campaignTierCard.monthlySales')}>
        <Text style={styles.value}>{salesRange}</Text>
      </Fact>
      <Fact label={t('loyalty.campaignTierCard.productTypes')}>
        <Text style={styles.value}>{t(item.productTypes)}</Text>
      </Fact>
    </View>
  );
}

const Fact = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

function TierReward({ item: { rewardType, pointsPercentage, earnedPoints, points } }: { item: TierRow }) {
  const { t } = useTranslation();
  const amounts = [points].flat().map(formatPriceWithoutDecimal).join(' - ');

  switch (rewardType) {
    case CampaignTiersRewardType.POINTS:
      return <CoinLine after={amounts} />;
    case CampaignTiersRewardType.PERCENTAGE:
      return <CoinLine before={`${pointsPercentage}% =`} after={amounts} />;
    case CampaignTiersRewardType.POINTS_AND_PERCENTAGE:
      return (
        <>
          <CoinLine
            before={`${pointsPercentage}% +`}
            coinSize={16}
            after={`${formatPriceWithoutDecimal(earnedPoints)} =`}
          />
          <CoinLine after={amounts} />
        </>
      );
    case CampaignTiersRewardType.CUSTOM:
      return (
        <>
          <CoinLine
            before={`${t('global.upTo')} ${pointsPercentage}% +`}
            coinSize={16}
            after={`${earnedPoints} =`}
          />
          <CoinLine after={String(points)} />
        </>
      );
  }
}

const CoinLine = ({
  before,
  coinSize = 24,
  after,
}: {
  before?: string;
  coinSize?: number;
  after: string;
}) => (
  <View style={styles.line}>
    {before ? <Text style={styles.value}>{before}</Text> : null}
    <LoyaltyPointsIconV3 size={coinSize} />
    <Text style={styles.value}>{after}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: CAMPAIGN_TIER_CAROUSEL_WIDTH,
    height: CAMPAIGN_TIER_CAROUSEL_HEIGHT,
    justifyContent: 'space-between',
    padding: spaces.tds_global_space_20,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_16,
    backgroundColor: colors.tds_global_color_white,
  },
  header: { height: 80, alignItems: 'center', justifyContent: 'flex-end', gap: spaces.tds_global_space_8 },
  fact: { alignItems: 'center' },
  label: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
  value: { ...fonts.style.tds_ui_font_body_bold, textAlign: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_6 },
});
