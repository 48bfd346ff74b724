import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { formatPriceWithoutDecimal } from '@/core/money';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { formatTovakCardNumber } from '@/features/membership/formatTovakCardNumber';
import { LoyaltyPointsIcon } from '@/icons';
import { TMIDCardFormateTypes } from '../constants';
import { selectBalance } from '../selectors';
import { useDefaultCardNumber } from '../useDefaultCardNumber';
import { Balance } from './Balance';
import { offerStyles } from './offerStyles';

type Props = { name?: string; points: number; isBusy?: boolean; onConfirm: () => void; onCancel: () => void };

/** Asks the customer to confirm before they buy a voucher or a ticket with points. */
export function SpendPointsQuestion({ name, points, isBusy, onConfirm, onCancel }: Props) {
  const { t } = useTranslation();
  const balance = useAppSelector(selectBalance);
  const memberCardNumber = formatTovakCardNumber(useDefaultCardNumber(), TMIDCardFormateTypes.WITH_HYPHEN);
  // Whether the customer has confirmed the purchase. After that, the lower balance must not cause a warning about missing
  // points.
  const [wasSent, setSent] = useState(false);
  const isShort = balance !== undefined && balance < points && !wasSent;

  function confirm() {
    if (wasSent) return;
    setSent(true);
    onConfirm();
  }

  return (
    <View style={offerStyles.centred}>
      <LoyaltyPointsIcon size={48} />
      <Text role="heading" style={offerStyles.centredTitle}>
        {t('loyalty.rewardsCampaign.redeemVoucher.usePoints', {
          count: points,
          points: formatPriceWithoutDecimal(points),
        })}
      </Text>
      <Text style={offerStyles.centredText}>{name}</Text>
      <View style={styles.account}>
        <Balance>
          {(held) => (
            <Text style={fonts.style.tds_ui_font_medium_semi}>
              {t('loyalty.rewardsCampaign.redeemVoucher.balance', {
                balancePoints: formatPriceWithoutDecimal(held),
              })}
            </Text>
          )}
        </Balance>
        <Text style={offerStyles.note}>
          {t('loyalty.rewardsCampaign.redeemVoucher.memberCardNumber', { memberCardNumber })}
        </Text>
      </View>
      {isShort && <Text style={styles.warning}>{t('loyalty.rewardsCampaign.redeemVoucher.warning')}</Text>}
      <View style={offerStyles.buttons}>
        <Button
          outline
          title={t('loyalty.rewardsCampaign.redeemVoucher.button.cancel')}
          disabled={isBusy}
          onPress={onCancel}
          style={sharedStyles.flex1}
        />
        <Button
          testId="spend_points_confirm"
          title={t('loyalty.rewardsCampaign.redeemVoucher.button.redeem')}
          disabled={isShort}
          loader={isBusy}
          onPress={confirm}
          style={sharedStyles.flex1}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  account: {
    alignSelf: 'stretch',
    alignItems: 'center',
    marginTop: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  warning: { ...fonts.style.tds_ui_font_medium_semi, color: colors.tds_global_color_red_100 },
});
