import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { formatPriceWithoutDecimal } from '@/core/money';
import { Text } from '@/design/atoms/Text';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { inBaht } from '../../basketUtils/totals';
import { ONE_P_INITIAL_SHIPPING_FEE } from '../../constants';
import { InfoSheet, type SheetProps } from '../sheets/InfoSheet';
import { texts } from '../textStyles';
import type { CheckoutSummaryProps } from './types';

type Given<Name extends keyof CheckoutSummaryProps> = NonNullable<CheckoutSummaryProps[Name]>;
type FeeSheetProps = SheetProps & { freeThreshold: number };

function FeeRow({
  label,
  note,
  isFirst,
  children,
}: PropsWithChildren<{ label: string; note?: string; isFirst?: boolean }>) {
  return (
    <View style={[styles.row, !isFirst && sharedStyles.dividerTop]}>
      <View style={styles.line}>
        <Text style={[texts.body, sharedStyles.flex1]}>{label}</Text>
        <Text style={texts.body}>{children}</Text>
      </View>
      {!!note && <Text style={texts.note}>{note}</Text>}
    </View>
  );
}

export function SellerFeesSheet({
  sections,
  freeThreshold,
  ...sheet
}: FeeSheetProps & { sections: Given<'sectionsInfo'> }) {
  const { t } = useTranslation();
  const own = sections.find(({ shopName, is1pStore }) => shopName && is1pStore);
  // Lists each seller once. A partner with bulky products has two sections, but charges the delivery only once.
  const sellers = sections.filter((section) =>
    section.is1pStore
      ? section === own
      : section.shopName && section === sections.find(({ shopName }) => shopName === section.shopName),
  );
  const freeNote = t('basket.label.tovakQorFree', { sum: formatPriceWithoutDecimal(freeThreshold) });

  return (
    <InfoSheet {...sheet} title={t('basket.label.deliveryFee')}>
      <View>
        <Rows of={sellers}>
          {({ shopName, is1pStore, shippingFee }, position) => (
            <FeeRow
              isFirst={position === 0}
              label={is1pStore ? t('tovakDigitalCard.tovakQor') : shopName}
              note={is1pStore && shippingFee === 0 ? freeNote : undefined}
            >
              {is1pStore && shippingFee === 0 && (
                <Text style={texts.struck}>{inBaht(ONE_P_INITIAL_SHIPPING_FEE)}</Text>
              )}
              {shippingFee === 0 ? (
                <Text style={texts.red}>{` ${t('basket.label.free')}`}</Text>
              ) : (
                <Text style={is1pStore && texts.grey}>{inBaht(shippingFee)}</Text>
              )}
            </FeeRow>
          )}
        </Rows>
      </View>
    </InfoSheet>
  );
}

export function FeeTableSheet({
  minimumSpend,
  shippingFeeRules,
  freeThreshold,
  ...sheet
}: FeeSheetProps & Given<'deliveryInfo'>) {
  const { t } = useTranslation();
  return (
    <InfoSheet {...sheet} title={t('basket.label.deliveryFee')}>
      <Text style={texts.medium}>{t('basket.message.deliveryFeePopupDescription', { freeThreshold })}</Text>
      <View>
        <FeeRow isFirst label={t('basket.message.deliveryFeePopupMimimumOrder', { minimumSpend })} />
        {shippingFeeRules.slice(0, -1).map(({ from, to, value }, position) => (
          <FeeRow key={`shipping-fee-rule-${position}`} label={`${from || minimumSpend} ฿ — ${to ?? 0} ฿`}>
            {inBaht(value)}
          </FeeRow>
        ))}
        <FeeRow label={t('basket.message.deliveryFeePopupOver', { freeThreshold })}>
          <Text style={texts.red}>{t('basket.label.free')}</Text>
        </FeeRow>
      </View>
    </InfoSheet>
  );
}

export function DiscountSheet({
  promotions,
  ...sheet
}: SheetProps & { promotions: Given<'advancedPromotions'> }) {
  const { t } = useTranslation();
  return (
    <InfoSheet {...sheet} title={t('basket.label.discount')}>
      <View>
        {promotions.map(({ description }, position) => (
          <View key={position} style={[styles.row, position > 0 && sharedStyles.dividerTop]}>
            <Text numberOfLines={2} style={styles.promotion}>
              {description || '-'}
            </Text>
          </View>
        ))}
      </View>
    </InfoSheet>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, justifyContent: 'center', paddingVertical: spaces.tds_global_space_8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_12 },
  promotion: { ...texts.body, color: colors.tds_global_color_red_70 },
});
