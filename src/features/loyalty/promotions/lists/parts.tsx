import { useRoute } from '@react-navigation/native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { IS_NARROW_SCREEN } from '@/configuration/constants/layout';
import { Button } from '@/design/components/Button';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { handleProductDetailsModalIsHiddenAction } from '@/features/product/actions';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { Tag } from '../components/tags';
import { PromotionPLPItem } from './PromotionPLPItem';

export const END_THRESHOLD = 0.05;

export const RowLine = () => <View style={sharedStyles.divider} />;

/** The product that the customer came from. It is displayed above the promotion's other products. */
export function ViewedProduct(row: Omit<ComponentProps<typeof PromotionPLPItem>, 'index'>) {
  const { t } = useTranslation();
  const label = t('loyalty.pdpPromotion.viewed');
  return (
    <View style={styles.viewed}>
      <View style={styles.pill}>
        <Tag
          id={label}
          label={label}
          color={colors.tds_global_color_blue}
          backgroundColor={colors.tds_global_color_light_blue}
        />
      </View>
      <PromotionPLPItem {...row} index={0} />
    </View>
  );
}

/** Shows the basket's progress in a promotion, next to a button that opens the basket. */
export function BasketFooter({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const pageName = useRoute().name;

  function seeBasket() {
    dispatch(handleProductDetailsModalIsHiddenAction());
    dispatch(
      trackEventAction({ name: AnalyticEvents.BASKET_START, dict: { refName: Routes.Loyalty, pageName } }),
    );
    navigate(Routes.Basket);
  }

  return (
    <View style={[styles.footer, sharedStyles.dividerTop]}>
      <View testID="promotion_standing" style={sharedStyles.flex1}>
        {children}
      </View>
      <Button title={t('loyalty.pdpPromotion.basket')} style={styles.button} onPress={seeBasket} />
    </View>
  );
}

const styles = StyleSheet.create({
  viewed: { borderBottomWidth: 8, borderColor: colors.tds_global_color_grey_10 },
  pill: { paddingHorizontal: spaces.tds_global_space_16, paddingTop: spaces.tds_global_space_12 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_12,
  },
  button: { minWidth: IS_NARROW_SCREEN ? 96 : 120 },
});
