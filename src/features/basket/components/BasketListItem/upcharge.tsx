import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatPrice } from '@/core/money';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { InfoSmIcon, WarningIcon } from '@/icons';
import { inBaht } from '../../basketUtils/totals';
import { BoldMarked } from '../richText';
import { InfoSheet, type SheetProps } from '../sheets/InfoSheet';
import { texts } from '../textStyles';
import { Picture } from './Picture';

type Upcharge = {
  upchargePercentage: number;
  unitsPerDayAmount: number;
  productName?: string;
  productSize?: string;
  productImg?: string;
  originPrice?: number;
  upchargedPrice?: number;
  /** If true, the upcharge is called a processing fee. */
  isWeightedFresh?: boolean;
};

export function UpchargeTooltip({
  containerStyle,
  ...upcharge
}: Upcharge & { containerStyle?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const notice = upcharge.isWeightedFresh
    ? 'basket.label.processingFeeApplied'
    : 'basket.label.upchargeApplied';

  return (
    <View style={[styles.notice, containerStyle]}>
      <WarningIcon size={16} color={colors.tds_global_color_red} />
      <Text style={[texts.small, sharedStyles.flex1]}>
        {t(notice, { percentage: upcharge.upchargePercentage })}
      </Text>
      <Pressable role="button" hitSlop={spaces.tds_global_space_12} onPress={() => setOpen(true)}>
        <Text style={[texts.smallSemi, texts.red]}>{t('basket.label.seeMore')}</Text>
      </Pressable>
      {isOpen && <UpchargeBottomSheet visible onClose={() => setOpen(false)} {...upcharge} />}
    </View>
  );
}

export function UpchargeBottomSheet({ visible, onClose, ...upcharge }: Upcharge & SheetProps) {
  const { isWeightedFresh, productImg, productSize, upchargePercentage, unitsPerDayAmount } = upcharge;
  const { t } = useTranslation();
  const description = t(
    `basket.message.${isWeightedFresh ? 'upchargeProcessingFeeDescription' : 'upchargeDescription'}`,
    {
      upchargePercentage,
      unitsPerDayAmount,
      originPrice: formatPrice(upcharge.originPrice),
      upchargedPrice: formatPrice(upcharge.upchargedPrice),
    },
  );

  return (
    <InfoSheet
      visible={visible}
      onClose={onClose}
      title={t(isWeightedFresh ? 'basket.label.processingFee' : 'basket.label.upchargeTitle')}
    >
      <View style={styles.row}>
        <Picture product={{ imageUrls: productImg ? [productImg] : [] }} />
        <View style={sharedStyles.flex1}>
          <Text style={texts.medium}>{upcharge.productName}</Text>
          {!!productSize && <Text style={texts.note}>{productSize}</Text>}
          <Text style={texts.bodySemi}>{inBaht(upcharge.upchargedPrice)}</Text>
        </View>
      </View>
      <Text style={texts.medium}>
        <BoldMarked text={description} />
      </Text>
      {!isWeightedFresh && (
        <View style={[styles.row, styles.advice]}>
          <InfoSmIcon size={24} color={colors.tds_global_color_blue} />
          <Text style={[texts.small, sharedStyles.flex1]}>{t('basket.message.upchargeInfo')}</Text>
        </View>
      )}
    </InfoSheet>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_red_10,
  },
  row: { flexDirection: 'row', gap: spaces.tds_global_space_12 },
  advice: {
    padding: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_light_blue,
  },
});
