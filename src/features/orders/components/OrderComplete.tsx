import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { accessibility } from '@/design/accessibility';
import { Button } from '@/design/components/Button';
import { Notice } from '@/design/molecules/Notice';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { getMemberShipCardSelector } from '@/features/membership/selectors';
import { Routes } from '@/navigation/routes';
import { trackPageViewEventAction } from '@/tracking/actions';

type Props = { isInternetBankingPending: boolean; onDonePress: () => void; onPressTMIDBanner: () => void };

export function OrderComplete({ isInternetBankingPending, onDonePress, onPressTMIDBanner }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isMember = Boolean(useAppSelector(getMemberShipCardSelector)[0]?.cardNumber);

  useEffect(() => {
    dispatch(
      trackPageViewEventAction({
        currentPage: Routes.OrderListDelivered,
        currentId: Routes.OrderListDelivered,
      }),
    );
  }, [dispatch]);

  return (
    <View style={sharedStyles.flex1} {...accessibility('order_complete_screen')}>
      <Notice
        image="orderPlaced"
        title={t('order.label.orderPlaced')}
        text={t(
          isInternetBankingPending
            ? 'order.message.orderCompleteCheckOrderDetails'
            : 'order.message.orderComplete',
        )}
      />
      <View style={styles.buttons}>
        {!isMember && <Button outline title={t('more.unlock.title')} onPress={onPressTMIDBanner} />}
        <Button title={t('global.done')} onPress={onDonePress} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: spaces.tds_global_space_12, padding: spaces.tds_global_space_16 },
});
