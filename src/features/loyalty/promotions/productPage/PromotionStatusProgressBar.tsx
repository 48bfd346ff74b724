import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { ProgressBar } from '@/design/components/ProgressBar';
import { toPercent } from '@/design/components/toPercent';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { texts } from '@/features/basket/components/textStyles';
import { GetPoints } from '@/icons';

export const BAR_HEIGHT = 8;
export const STATUS_HEIGHT = 18;
const COIN = 16;

/** `progress` is a number from 0 to 1. */
export const PointsBar = ({ progress }: { progress: number }) => (
  <ProgressBar
    progress={percentOf(progress)}
    height={BAR_HEIGHT}
    borderRadius={radius.tds_global_radius_10}
    color={colors.tds_global_color_orange_90}
    unfilledColor={colors.tds_global_color_grey_10}
  />
);

// Adds a tiny amount before rounding down, because 0.29 × 100 is slightly less than 29 in binary numbers.
const percentOf = (share: number) => toPercent(Math.floor(share * 100 + 1e-9));

export function UsedUpNote() {
  const { t } = useTranslation();
  return <Text style={texts.note}>{t('loyalty.pdpPromotion.disabled')}</Text>;
}

type Props = { progress: number; isComplete: boolean; isTovakMembershipCustomer: boolean; isUsed: boolean };

export function PromotionStatusProgressBar({
  progress,
  isComplete,
  isTovakMembershipCustomer,
  isUsed,
}: Props) {
  const { t } = useTranslation();
  if (!isTovakMembershipCustomer)
    return <Text style={[texts.small, texts.red]}>{t('loyalty.pdpPromotion.activateMembership')}</Text>;
  if (isUsed) return <UsedUpNote />;
  if (isComplete)
    return <Text style={[texts.smallSemi, texts.green]}>{t('loyalty.pdpPromotion.applied')}</Text>;
  return (
    <View style={styles.line}>
      <PointsBar progress={progress} />
      {progress > 0 && (
        <View style={[styles.coin, { left: `${percentOf(progress)}%` }]}>
          <GetPoints size={COIN} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: STATUS_HEIGHT, justifyContent: 'center' },
  coin: { position: 'absolute', marginLeft: -COIN / 2 },
});
