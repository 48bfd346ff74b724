import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { TruckSmIcon } from '@/icons';
import { LOCALE, type Locale } from '@/localisation/locale';
import type { StoreAddress } from '../types';
import { orderStyles } from './orderStyles';

/** A row with a border that shows the delivery or pickup date of an order. */
export function DateBox({ icon, children }: PropsWithChildren<{ icon?: ReactNode }>) {
  return (
    <View style={styles.box}>
      {icon ?? <TruckSmIcon />}
      <View style={sharedStyles.flex1}>{children}</View>
    </View>
  );
}

export const storeNameOf = (store: StoreAddress | undefined, language: Locale) =>
  (language === LOCALE.TH ? store?.nameTh : store?.nameEn) || store?.shopName || '';

const styles = StyleSheet.create({
  box: {
    ...orderStyles.row,
    minHeight: 40,
    paddingHorizontal: spaces.tds_global_space_12,
    paddingVertical: spaces.tds_global_space_8,
    borderWidth: 0.5,
    borderColor: colors.tds_global_color_grey_30,
    borderRadius: radius.tds_global_radius_4,
  },
});
