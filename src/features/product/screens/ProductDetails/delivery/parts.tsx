/*
 * Building blocks for the delivery texts: titles, lines, and coloured badges with an icon. The
 * specific badges wrap one general badge and differ in colour, icon and text, so a layout change
 * there reaches them all. The cut-off times combine these blocks and choose between same-day and
 * next-day wording from the selected store in the Redux state. Both the delivery section and the
 * information sheet use them.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { optionalAccessibility } from '@/design/accessibility';
import { GradientText } from '@/design/atoms/GradientText';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { selectMultiStoreSelectedStoreSameDay } from '@/features/location/selectors';
import { useDeliveryDates } from '@/features/product/hooks/useDeliveryDates';
import type { ProductContract } from '@/features/product/types';
import { DeliveryIconThirdPartyZiz, InfoSmIcon, NextDayDeliveryZiz, SameDayDeliveryIcon } from '@/icons';

export const LARGE_ICON = { width: 32, height: 32 };
const BOTTOM_RIGHT = { x: 1, y: 1 };

/**
 * Exported as a plain object so that bullets can take the same look as Line.
 */
export const lineStyle = { ...fonts.style.tds_ui_font_body_regular, lineHeight: 24 };

export const Line = ({ children }: PropsWithChildren) => <Text style={lineStyle}>{children}</Text>;
/**
 * Sets nothing but the font family, leaving size and line height to the surrounding text.
 */
export const Strong = ({ children }: PropsWithChildren) => <Text style={styles.strong}>{children}</Text>;

/**
 * The info button appears only if a handler is given. The handler is wrapped so that it is called
 * without the press event.
 */
export function Title({ children, onInfoPress }: PropsWithChildren<{ onInfoPress?: () => void }>) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Text role="heading" style={fonts.style.tds_ui_font_body_semi}>
        {children}
      </Text>
      {onInfoPress && (
        <IconButton
          aria-label={t('alcoholProductInfo.learnMore')}
          icon={<InfoSmIcon size={16} color={colors.tds_global_color_black} />}
          onPress={() => onInfoPress()}
        />
      )}
    </View>
  );
}

type BadgeProps = PropsWithChildren<{ color: string; icon: ReactNode; id?: string }>;

/**
 * The colour comes after the badge style and would be overwritten in the reverse order. The text
 * can shrink, which leaves room for the icon beside a long date range.
 */
export const DeliveryBadge = ({ color, icon, id, children }: BadgeProps) => (
  <View {...optionalAccessibility(id)} style={styles.row}>
    <Text style={[styles.badge, { color }]}>{children}</Text>
    {icon}
  </View>
);

/**
 * Uses || instead of ?? because callers may pass the result of a condition: a child of false must
 * also lead to the standard text.
 */
export function NextDayBadge({ id, children }: PropsWithChildren<{ id?: string }>) {
  const { t } = useTranslation();
  return (
    <DeliveryBadge
      id={id}
      color={colors.tds_global_color_red_90}
      icon={<NextDayDeliveryZiz {...LARGE_ICON} />}
    >
      {children || t('product.message.deliveryNextDay')}
    </DeliveryBadge>
  );
}

export function PartnerBadge({ product }: { product: ProductContract }) {
  const { t } = useTranslation();
  const { range } = useDeliveryDates(product);
  return (
    <DeliveryBadge
      color={colors.tds_global_color_orange_10}
      icon={<DeliveryIconThirdPartyZiz {...LARGE_ICON} />}
    >
      {t('product.message.deliveryBetween') + range}
    </DeliveryBadge>
  );
}

/** The badge for same-day or next-day delivery, and the delivery times for orders before and after the daily deadline. */
export function CutOffTimes({ id }: { id?: string }) {
  const { t } = useTranslation();
  // The same-day wording needs the flag of the selected store; while that is falsy, the next-day
  // wording is shown.
  if (!useAppSelector(selectMultiStoreSelectedStoreSameDay))
    return (
      <>
        <NextDayBadge id={id} />
        <Line>
          <Strong>{t('product.message.orderBeforeTime')}</Strong>
          {t('product.message.fastDeliveryWithinTomorrow')}
        </Line>
        <Line>
          <Strong>{t('product.message.orderAfterTime')}</Strong>
          {t('product.message.fastDeliveryInTwoDays')}
        </Line>
      </>
    );
  // Does not use DeliveryBadge, since that takes a single text colour and this text has a
  // gradient. The accessibility ID therefore has to be set here again.
  return (
    <>
      <View {...optionalAccessibility(id)} style={styles.row}>
        <GradientText colors={colors.tds_pink_to_yellow} end={BOTTOM_RIGHT} style={styles.badge}>
          {t('product.message.deliverySameDay')}
        </GradientText>
        <SameDayDeliveryIcon {...LARGE_ICON} />
      </View>
      {SAME_DAY_LINES.map(([cutOff, delivery, day, hours]) => (
        <Line key={day}>
          {t('product.message.order')}
          <Strong>{t(`product.message.${cutOff}`)}</Strong>
          {`${t(`product.message.${delivery}`)} `}
          <Strong>{t(`product.message.${day}`)}</Strong>
          {t(`product.message.${hours}`)}
        </Line>
      ))}
    </>
  );
}

/**
 * Each row holds key endings in the order in which the line reads them: cut-off, delivery, day,
 * hours. The first row gives "order", orderBeforeSameTime, fastDeliverySameDay, today,
 * fromSameDayTime. The day is also the React key, so it must differ between rows.
 */
const SAME_DAY_LINES = [
  ['orderBeforeSameTime', 'fastDeliverySameDay', 'today', 'fromSameDayTime'],
  ['orderAfterSameDayTime', 'fastDeliveryInSameDay', 'tomorrow', 'afterOrder'],
] as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
  strong: { fontFamily: fonts.family.notoSans.semi },
  badge: { ...fonts.style.tds_ui_font_body_bold, lineHeight: 24, flexShrink: 1 },
});
