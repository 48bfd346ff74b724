import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { sleep } from '@/core/sleep';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { Loader } from '@/design/components/Loader';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import {
  InstallmentPlanTooltip,
  SeeInstallmentPlansSection,
} from '@/features/product/components/installments/InstallmentLinks';
import { TAB_BAR_DELAY_MS } from '@/features/product/constants';
import { InstallmentV2 } from '@/icons';
import { Routes } from '@/navigation/routes';
import { BuyOnInstallmentsButton } from '../actionBar/controls';
import { useHasActionBar, useIsInstallmentAvailable, useIsRevamp } from '../hooks/layoutHooks';
import { usePageHost } from '../pageHost';
import type { Purchase } from '../types';

export function InstallmentOffer({ product, quantity }: Pick<Purchase, 'product' | 'quantity'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigation, leave } = usePageHost();
  const isRevamp = useIsRevamp();
  const hasActionBar = useHasActionBar();
  const isCheckingOut = useAppSelector((state) => state.checkout.loading);
  if (!useIsInstallmentAvailable(product)) return null;

  async function tooltipPressHandler() {
    if (!hasActionBar) {
      dispatch(setTabNavigationBarHidden(true));
      await sleep(TAB_BAR_DELAY_MS);
    }
    leave(() => navigation.navigate(Routes.InstallmentDetails, { product, productQuantity: quantity }));
  }

  if (isRevamp) return <SeeInstallmentPlansSection onPress={tooltipPressHandler} />;
  return (
    <View style={styles.offer}>
      <InstallmentPlanTooltip
        title={t('product.label.seeInstallmentPlans')}
        leftIcon={<InstallmentV2 />}
        onPress={tooltipPressHandler}
      />
      <Text style={styles.note}>{t('product.message.installmentAvailable')}</Text>
      {!hasActionBar && <BuyOnInstallmentsButton product={product} quantity={quantity} />}
      {isCheckingOut && <Loader />}
    </View>
  );
}

const styles = StyleSheet.create({
  offer: { gap: spaces.tds_global_space_12, marginBottom: spaces.tds_global_space_16 },
  note: { ...fonts.style.tds_ui_font_subText_regular, color: colors.tds_global_color_grey_50 },
});
