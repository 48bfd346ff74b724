import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { showMessage } from '@/features/app/outsideLinks';
import { useLanguage } from '@/localisation/locale';
import { clipboard } from '@/platform/clipboard';
import { haptics } from '@/platform/haptics';
import type { OrderPaymentStatus } from '../../constants';
import { getPaymentChannelLabel } from '../../orderUtils/labels';
import type { OrderPayment } from '../../types';
import { orderStyles } from '../orderStyles';

export type ReorderActions = {
  /** Each button is shown only if its handler is set. */
  onAddToBasketPress?: () => void;
  onAddToFavouriteListPress?: () => void;
  isAddToBasketDisabled?: boolean;
  isAddToBasketButtonLoading?: boolean;
};

export function ReorderButtons({
  onAddToBasketPress,
  onAddToFavouriteListPress,
  isAddToBasketDisabled,
  isAddToBasketButtonLoading,
}: ReorderActions) {
  const { t } = useTranslation();
  if (!onAddToBasketPress && !onAddToFavouriteListPress) return null;
  return (
    <View style={styles.buttons}>
      {onAddToBasketPress && (
        <Button
          testId="order_add_to_basket_button"
          title={t('order.button.addToBasket')}
          disabled={isAddToBasketDisabled || isAddToBasketButtonLoading}
          loader={isAddToBasketButtonLoading}
          loaderSpinning
          onPress={() => onAddToBasketPress()}
        />
      )}
      {onAddToFavouriteListPress && (
        <Button
          outline
          testId="add_to_favourive_list_button"
          title={t('order.button.addToFavouriteButton')}
          onPress={() => onAddToFavouriteListPress()}
        />
      )}
    </View>
  );
}

const PAYMENT_TEXTS = {
  SUCCESS: { word: 'order.payment.success', dated: ['order.label.paidOn', 'paidOn'] },
  PENDING: { word: 'order.payment.pending', dated: ['order.label.payBy', 'payBy'] },
  ON_HOLD: { word: 'order.payment.reserved', dated: ['order.label.holdOn', 'holdOn'] },
  EXPIRED: { word: 'order.payment.expired', dated: undefined },
  UNPAID: { word: 'order.payment.unpaid', dated: undefined },
  NOT_SUCCESSFUL: { word: 'order.payment.notSuccessful', dated: undefined },
} as const;

type PaymentProps = {
  payment: OrderPayment;
  /** Undefined if the service did not say whether the order is paid. */
  status?: OrderPaymentStatus;
  writeDate: (instant: string) => string;
};

export function PaymentInformation({ payment, status, writeDate }: PaymentProps) {
  const { t } = useTranslation();
  const channel = getPaymentChannelLabel(payment.paymentChannel, useLanguage());
  const { word, dated } = status ? PAYMENT_TEXTS[status] : {};
  const instant = dated && payment[dated[1]];

  return (
    <View testID="order_payment_information">
      <Text style={orderStyles.title}>{t('order.label.paymentInfo')}</Text>
      {channel ? (
        <Text style={orderStyles.body}>{`${t('order.label.paymentMethod')}: ${channel}`}</Text>
      ) : null}
      {word && <Text style={orderStyles.body}>{`${t('order.label.status')}: ${t(word).toLowerCase()}`}</Text>}
      {dated && instant ? (
        <Text style={orderStyles.body}>{`${t(dated[0])}: ${writeDate(instant)}`}</Text>
      ) : null}
    </View>
  );
}

export function CardApproval({ code }: { code: string }) {
  const { t } = useTranslation();

  async function copy() {
    if (!(await clipboard.setString(code))) return showMessage(t('global.message.wasProblem'));
    showFlashMessage({
      type: 'success',
      icon: 'success',
      message: t('order.message.approvalCodeCopied'),
      style: styles.copied,
    });
    haptics.impactLight();
  }

  return (
    <View style={styles.approval}>
      <Image source={imageAssets.ktc} resizeMode="contain" style={styles.bank} />
      <View style={sharedStyles.flex1}>
        <Text style={orderStyles.note}>{t('order.label.approvalCode')}</Text>
        <Text testID="order_approval_code" style={fonts.style.tds_ui_font_body_semi}>
          {code}
        </Text>
      </View>
      <Pressable role="button" hitSlop={12} onPress={copy}>
        <Text style={styles.copy}>{t('order.button.copy')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: spaces.tds_global_space_12, padding: spaces.tds_global_space_16 },
  approval: {
    ...orderStyles.row,
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_12,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    borderRadius: radius.tds_global_radius_8,
  },
  bank: { width: 46, height: 46 },
  copy: {
    ...fonts.style.tds_ui_font_medium_semi,
    color: colors.tds_global_color_red,
    textDecorationLine: 'underline',
  },
  copied: {
    ...sharedStyles.flashMessage,
    marginTop: spaces.tds_global_space_50,
    backgroundColor: colors.tds_global_color_green_20,
  },
});
