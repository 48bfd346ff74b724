import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import type { ViewStyle } from 'react-native';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { IS_NARROW_SCREEN } from '@/configuration/constants/layout';
import { pressTarget } from '@/design/accessibility';
import { EvenText } from '@/design/atoms/EvenText';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import {
  ChevronRightSmIcon,
  MultiSearchIcon,
  SearchHistoryIcon,
  SearchHistoryIconNew,
  SearchPopularIcon,
  SearchPopularIconNew,
  SearchTrendingIcon,
  SearchTrendingIconNew,
} from '@/icons';
import { SEARCH_PERFORM_SOURCE_EVENT } from '../../constants';
import type { BrandItem } from '../../types';
import { moderateScale } from '../../utilities';

const MOST_BRAND_TILES = 10;
/** The size of a brand tile. Five tiles fit in a row. */
const TILE_SIZE = IS_NARROW_SCREEN ? 48 : 56;
const TWO_CHIP_ROWS = 77;

const SECTIONS = {
  history: {
    title: 'search.history.title',
    empty: 'search.history.empty',
    icons: [SearchHistoryIcon, SearchHistoryIconNew],
    sourceEvent: SEARCH_PERFORM_SOURCE_EVENT.HISTORY_CLICK,
    id: 'search_history_click',
  },
  brands: {
    title: 'search.label.searchPopular',
    empty: 'search.label.noRecordFound',
    icons: [SearchPopularIcon, SearchPopularIconNew],
    sourceEvent: SEARCH_PERFORM_SOURCE_EVENT.POPULAR_BRANDS_CLICK,
    id: 'search_top_brands_click',
  },
  trending: {
    title: 'search.label.searchTrending',
    empty: 'search.label.noRecordFound',
    icons: [SearchTrendingIcon, SearchTrendingIconNew],
    sourceEvent: SEARCH_PERFORM_SOURCE_EVENT.TRENDING_NOW_CLICK,
    id: 'search_trending_now_click',
  },
} as const;

type ChipProps = { id: string; text: string; onPress: () => void };

const ChipFace = ({
  id,
  onPress,
  style,
  children,
}: PropsWithChildren<Omit<ChipProps, 'text'> & { style: ViewStyle }>) => (
  <Pressable role="button" {...pressTarget(id)} style={[styles.chip, style]} onPress={onPress}>
    {children}
  </Pressable>
);

const SearchChip = ({ text, ...chip }: ChipProps) => (
  <ChipFace {...chip} style={styles.filled}>
    <Text numberOfLines={1} style={fonts.style.tds_ui_font_footnote_semi}>
      {text}
    </Text>
  </ChipFace>
);

const SearchChipNew = ({ text, ...chip }: ChipProps) => (
  <ChipFace {...chip} style={styles.outlined}>
    <Text numberOfLines={1} style={styles.chipText}>
      {text}
    </Text>
  </ChipFace>
);

type SectionProps = {
  kind: keyof typeof SECTIONS;
  values: string[];
  isNewLook: boolean;
  onPressKeyword: (value: string, sourceEvent: string, position: number) => void;
  onClear?: () => void;
};

/**
 * A section of the panel below an empty search input, with a title and one chip for each keyword. `children` replace the chips.
 */
export function KeywordSection({
  kind,
  values,
  isNewLook,
  onPressKeyword,
  onClear,
  children,
}: PropsWithChildren<SectionProps>) {
  const { t } = useTranslation();
  const { title, empty, icons, sourceEvent, id } = SECTIONS[kind];
  const Icon = icons[isNewLook ? 1 : 0];
  const Chip = isNewLook ? SearchChipNew : SearchChip;
  const chips = values.map((value, position) => (
    <Chip key={value} id={id} text={value} onPress={() => onPressKeyword(value, sourceEvent, position)} />
  ));
  const keywords = isNewLook ? (
    <ScrollView
      horizontal
      scrollsToTop={false}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {chips}
    </ScrollView>
  ) : (
    <View style={[styles.row, styles.twoRows]}>{chips}</View>
  );

  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <Icon />
        <Text role="heading" style={styles.title}>
          {t(title)}
        </Text>
        {onClear && values.length > 0 && (
          <Pressable role="button" {...pressTarget('clear_search_history')} hitSlop={12} onPress={onClear}>
            <Text style={styles.clear}>{t('search.history.action.clear')}</Text>
          </Pressable>
        )}
      </View>
      {values.length > 0 ? (children ?? keywords) : <Text style={styles.empty}>{t(empty)}</Text>}
    </View>
  );
}

export const BrandTiles = ({
  brands,
  onPress,
}: {
  brands: BrandItem[];
  onPress: (brand: BrandItem, position: number) => void;
}) => (
  <View style={[styles.row, styles.tiles, { columnGap: moderateScale(spaces.tds_global_space_12) }]}>
    <Rows of={brands.slice(0, MOST_BRAND_TILES)} keyOf={(item) => item.brand}>
      {(item, position) => (
        <Pressable
          role="button"
          aria-label={item.brand}
          {...pressTarget(SECTIONS.brands.id)}
          style={styles.tile}
          onPress={() => onPress(item, position)}
        >
          {item.image ? (
            <ResizedImage
              width={TILE_SIZE}
              height={TILE_SIZE}
              source={{ uri: item.image }}
              style={StyleSheet.absoluteFill}
            />
          ) : (
            <Text numberOfLines={1} style={fonts.style.tds_ui_font_footnote_bold}>
              {item.brand}
            </Text>
          )}
        </Pressable>
      )}
    </Rows>
  </View>
);

export function ShoppingListItem({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable role="button" style={[styles.card, sharedStyles.shadow]} onPress={onPress}>
      <MultiSearchIcon />
      <EvenText style={[styles.chipText, sharedStyles.flex1]}>
        {t('search.label.serachMultipleProductsTogether')}
      </EvenText>
      <View style={styles.badge}>
        <Text style={styles.badgeText}>{t('search.label.new')}</Text>
      </View>
      <ChevronRightSmIcon size={20} />
    </Pressable>
  );
}

const outline = { borderWidth: 1, borderColor: colors.tds_global_color_grey_20 };

const styles = StyleSheet.create({
  section: { gap: spaces.tds_global_space_12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  twoRows: { flexWrap: 'wrap', alignContent: 'flex-start', maxHeight: TWO_CHIP_ROWS, overflow: 'hidden' },
  title: { ...fonts.style.tds_ui_font_body_semi, flex: 1 },
  clear: { ...fonts.style.tds_ui_font_medium_semi, color: colors.tds_global_color_red },
  empty: {
    ...fonts.style.tds_ui_font_footnote_semi,
    color: colors.tds_global_color_grey_40,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  chip: {
    justifyContent: 'center',
    maxWidth: spaces.tds_global_space_200,
    height: 35,
    paddingHorizontal: spaces.tds_global_space_14,
    borderRadius: radius.tds_global_radius_32,
  },
  outlined: outline,
  filled: { backgroundColor: colors.tds_global_color_grey_10 },
  chipText: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_black },
  tiles: { flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spaces.tds_global_space_12 },
  tile: {
    ...outline,
    width: TILE_SIZE,
    height: TILE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.tds_global_radius_32,
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    marginHorizontal: spaces.tds_global_space_16,
    padding: spaces.tds_global_space_12,
    elevation: 2,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_white,
  },
  badge: {
    paddingHorizontal: spaces.tds_global_space_6,
    borderRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_red,
  },
  badgeText: { ...fonts.style.tds_ui_font_caption_semi, color: colors.tds_global_color_white },
});
