import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { accessibility } from '@/design/accessibility';
import { Button } from '@/design/components/Button';
import { sharedStyles } from '@/design/sharedStyles';
import { selectAccountData } from '@/features/account/selectors';
import { TovakMemberCardBanner } from '@/features/membership/cards/components/TovakMemberCardBanner';
import { getMemberShipCardSelector } from '@/features/membership/selectors';
import { setFeedbackModalVisibilityAction } from '@/features/notifications/actions';
import { Routes } from '@/navigation/routes';
import { trackPageViewEventAction } from '@/tracking/actions';
import { Confirmation } from './Confirmation';

type Props = { isInternetBankingPending?: boolean; onDonePress?: () => void; onPressTMIDBanner?: () => void };

/**
 * The confirmation that replaces the checkout page after an order is placed. It is not a modal, because a modal would cover the
 * sheet in which the customer rates the app.
 */
export function OrderComplete({ isInternetBankingPending, onDonePress, onPressTMIDBanner }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isMember = Boolean(useAppSelector(getMemberShipCardSelector)[0]?.cardNumber);
  const isNewAccount = useAppSelector((state) => selectAccountData(state).isCreatedAccFromCheckoutFlow);

  useEffect(() => {
    dispatch(
      trackPageViewEventAction({
        currentPage: Routes.OrderListDelivered,
        currentId: Routes.OrderListDelivered,
      }),
    );
  }, [dispatch]);

  useEffect(() => {
    if (!isNewAccount) dispatch(setFeedbackModalVisibilityAction(true));
  }, [dispatch, isNewAccount]);

  return (
    <View style={sharedStyles.flex1} {...accessibility('order_complete_screen')}>
      <Confirmation
        picture="orderPlaced"
        title={t('order.label.orderPlaced')}
        message={t(
          isInternetBankingPending
            ? 'order.message.orderCompleteCheckOrderDetails'
            : 'order.message.orderComplete',
        )}
        buttons={<Button title={t('global.done')} onPress={() => onDonePress?.()} />}
      >
        {!isMember && <TovakMemberCardBanner onPressJoin={() => onPressTMIDBanner?.()} />}
      </Confirmation>
    </View>
  );
}
