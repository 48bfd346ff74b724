import { type PropsWithChildren, type ReactElement, type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { afterMs, useLater } from '@/core/Later';
import { Text } from '@/design/atoms/Text';
import { imageAssets } from '@/design/images/imageAssets';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ChevronRightSmIcon } from '@/icons';
import type { TextKey } from '@/localisation/translator';

const ICON_SIZE = 16;

type SectionProps = PropsWithChildren<{ title?: TextKey; afterGap?: boolean }>;

export function MenuSection({ title, afterGap, children }: SectionProps) {
  const { t } = useTranslation();
  return (
    <View style={afterGap && styles.gap}>
      {title && <Text style={styles.sectionTitle}>{t(title)}</Text>}
      {children}
    </View>
  );
}

const ROW_BONES = [120, 160, 140, 180, 120, 160].map((width) => ({ key: 'row', width, height: 16 }));

export const MenuSkeleton = () => (
  <CommonSkeletonPlaceholder layout={ROW_BONES} containerStyle={styles.bones} />
);

const LATE = afterMs(3000);

/**
 * Shows a skeleton of the menu until the membership card above the menu is loaded, but for at most three seconds. Without the
 * skeleton, the menu would move, because a card is taller than the banner for customers without a card.
 */
export function BelowCard({ isSettled, children }: PropsWithChildren<{ isSettled: boolean }>) {
  const [wasSettled, setSettled] = useState(isSettled);
  if (isSettled && !wasSettled) setSettled(true);
  const isLate = useLater(LATE);
  return wasSettled || isLate ? children : <MenuSkeleton />;
}

const TITLE_BONE = [
  { key: 'title', width: 140, height: 16, marginLeft: ICON_SIZE + spaces.tds_global_space_12 },
];

/** The placeholder of a menu row that may appear after loading. */
export const RowPlace = ({ below, isLast }: Pick<RowProps, 'below' | 'isLast'>) => (
  <>
    <View style={styles.row}>
      <CommonSkeletonPlaceholder layout={TITLE_BONE} />
    </View>
    {below}
    {!isLast && <View style={styles.divider} />}
  </>
);

type RowProps = {
  /** The name of a picture in `imageAssets`, or a function that renders an icon. */
  icon: keyof typeof imageAssets | ((props: { size: number }) => ReactElement);
  title: TextKey;
  onPress: () => void;
  /** The content on the right. By default, an arrow. */
  right?: ReactNode;
  below?: ReactNode;
  isLast?: boolean;
};

export function MenuRow({ icon, title, onPress, right, below, isLast }: RowProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="link"
      onPress={onPress}
      style={({ pressed }) => pressed && sharedStyles.pressedContainer}
    >
      <View style={styles.row}>
        {typeof icon === 'string' ? (
          <Image source={imageAssets[icon]} resizeMode="contain" style={styles.icon} />
        ) : (
          icon({ size: ICON_SIZE })
        )}
        <Text numberOfLines={2} style={styles.title}>
          {t(title)}
        </Text>
        {right === undefined ? <ChevronRightSmIcon /> : right}
      </View>
      {below}
      {!isLast && <View style={styles.divider} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  gap: { borderTopWidth: spaces.tds_global_space_8, borderTopColor: colors.tds_global_color_grey_10 },
  bones: { gap: spaces.tds_global_space_36, padding: spaces.tds_global_space_16 },
  sectionTitle: {
    ...fonts.style.tds_ui_font_footnote_semi,
    color: colors.tds_global_color_grey_50,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingTop: spaces.tds_global_space_16,
  },
  row: {
    minHeight: 51,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    marginHorizontal: spaces.tds_global_space_16,
  },
  divider: { ...sharedStyles.divider, marginHorizontal: spaces.tds_global_space_16 },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  title: { ...fonts.style.tds_ui_font_body_regular, flex: 1, paddingVertical: spaces.tds_global_space_8 },
});
