import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/design/components/Button';
import { SystemModal } from '@/design/components/SystemModal';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { Confirmation } from '../Confirmation';

export function PaymentConfirmed({ visible, onDonePress }: { visible: boolean; onDonePress: () => void }) {
  const { t } = useTranslation();
  if (!visible) return null;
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
