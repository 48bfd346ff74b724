import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/design/components/Button';
import { SystemModal } from '@/design/components/SystemModal';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { Confirmation } from '../Confirmation';

/**
 * Tells the customer that the payment was received. Waits until the order's screen is in front, because the bank may confirm the
 * payment later. On iOS, the modal of a covered screen is invisible, but prevents all other modals from opening.
 */
export function PaymentConfirmed({ visible, onDonePress }: { visible: boolean; onDonePress: () => void }) {
  const { t } = useTranslation();
  const isInFront = useIsFocused();
  if (!visible || !isInFront) return null;
  const button = { textStyle: styles.button, onPress: () => onDonePress() };

  return (
    <SystemModal animationType="fade" onRequestClose={button.onPress}>
      <SafeAreaProvider>
        <SafeAreaView style={styles.screen} testID="payment_confirmed">
          <Confirmation
            picture="payNowPaymentConfirmed"
            title={t('orderTimelineStatus.label.paymentConfirmed')}
            message={t('order.message.orderComplete')}
            buttons={
              <>
                <Button title={t('loyalty.ledger.view_order')} {...button} />
                <Button outline title={t('order.label.continueShopping')} {...button} />
              </>
            }
          />
        </SafeAreaView>
      </SafeAreaProvider>
    </SystemModal>
  );
}

const { fontFamily, fontSize } = fonts.style.tds_ui_font_heading_h3_bold;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.tds_global_color_white },
  button: { fontFamily, fontSize, lineHeight: 30 },
});
