/*
 * Draws a corner button and a panel of category tiles in a layer above the screen.
 * `useExpandableCategoryMenu` holds the open state and the animated styles, and the components
 * here connect its functions to presses. Choosing a tile passes the category to the caller and
 * hides the menu, whereas the veil and the back button close it without a choice.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { pressTarget } from '@/design/accessibility';
import { GradientButton } from '@/design/atoms/GradientButton';
import { Text } from '@/design/atoms/Text';
import { PressableCustom } from '@/design/components/PressableCustom';
import { Rows } from '@/design/lists/Rows';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ChevronLeftIcon, ChevronRightSmIcon } from '@/icons';
import { CategoryPicture, CategoryTitle } from '../../components/items/parts';
import * as metrics from '../../metrics';
import { useExpandableCategoryMenu } from './useExpandableCategoryMenu';

const HIDE_GRADIENT = [colors.tds_global_color_grey_10, colors.tds_global_color_grey_warm_10] as const;

type Props = {
  categoriesList: readonly CategoriesContract[];
  onPressCategoryItem: (category: CategoriesContract, index: number) => void;
};

/** A button in the corner of the screen. It opens a panel with all categories, which slides in over the screen. */
export function ExpandableCategoryMenu({ categoriesList, onPressCategoryItem }: Props) {
  // `isOpen` has three states. While it is undefined the panel is not rendered at all. True shows
  // the veil and the panel. False removes the veil but keeps the panel mounted, hidden from screen
  // readers, so that it can still be animated.
  const { isOpen, ...menu } = useExpandableCategoryMenu();

  // The caller hears of the choice before the menu is hidden. This path uses `hideMenu`, not the
  // `close` of the veil and the back button.
  function choose(category: CategoriesContract, index: number) {
    onPressCategoryItem(category, index);
    menu.hideMenu();
  }

  // The layer covers the whole screen, so `box-none` is needed to let touches between its children
  // reach the lists below. The order of the children matters too: the panel comes after the veil
  // and the show button and is drawn over them, so a tap on the panel does not close it.
  // Categories without a picture are skipped inside the row callback, which leaves the indexes of
  // the others unchanged.
  return (
    <Animated.View pointerEvents="box-none" style={[styles.layer, menu.animatedWrapperStyle]}>
      {isOpen && (
        <Pressable testID="expandable_category_menu_veil" onPress={menu.close} style={styles.layer} />
      )}
      <ExpandableCategoryMenuShowButton onPress={menu.open} />
      {isOpen !== undefined && (
        <Animated.View
          testID="expandable_category_menu"
          aria-hidden={!isOpen}
          style={[styles.panel, menu.animatedMenuContainerStyle]}
        >
          <ScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.tiles}
          >
            <Rows of={categoriesList} keyOf={({ categoryId }) => categoryId}>
              {(category, index) =>
                !!category.imageUrl && (
                  <ExpandableCategoryMenuItem
                    imageUrl={category.imageUrl}
                    title={category.title}
                    onPress={() => choose(category, index)}
                  />
                )
              }
            </Rows>
          </ScrollView>
          <ExpandableCategoryMenuHideButton onPress={menu.close} />
        </Animated.View>
      )}
    </Animated.View>
  );
}

type Press = { onPress: () => void };

/**
 * The id contains the title, so two tiles with the same title share one id.
 */
export const ExpandableCategoryMenuItem = ({
  imageUrl,
  title,
  onPress,
}: Press & { imageUrl: string; title: string }) => (
  <PressableCustom
    role="button"
    {...pressTarget(`expandable_category_menu_item_${title}`)}
    onPress={onPress}
    style={styles.tile}
  >
    <CategoryPicture uri={imageUrl} width={metrics.EXPANDABLE_MENU_ITEM_IMAGE_SIZE} />
    <CategoryTitle>{title}</CategoryTitle>
  </PressableCustom>
);

/**
 * Stays rendered while the menu is open. The panel is drawn over it where the two overlap.
 */
export function ExpandableCategoryMenuShowButton({ onPress }: Press) {
  const { t } = useTranslation();
  return (
    <GradientButton
      accessibilityId="expandable_category_menu_show_button"
      onPress={onPress}
      containerStyle={styles.showButton}
      style={styles.button}
    >
      <Text style={fonts.style.tds_ui_font_footnote_semi}>{t('global.all')}</Text>
      <ChevronRightSmIcon />
    </GradientButton>
  );
}

/**
 * Sits after the scroll view in the panel, so it stays in place while the tiles scroll.
 */
export function ExpandableCategoryMenuHideButton({ onPress }: Press) {
  const { t } = useTranslation();
  return (
    <GradientButton
      accessibilityId="expandable_category_menu_hide_button"
      gradientColors={HIDE_GRADIENT}
      onPress={onPress}
      containerStyle={styles.hideButton}
      style={styles.button}
    >
      <ChevronLeftIcon size={16} />
      <Text style={fonts.style.tds_ui_font_footnote_semi}>{t('global.back')}</Text>
    </GradientButton>
  );
}

/**
 * Tiles have a left margin but no right one, which matches `EXPANDABLE_MENU_WIDTH`: a column is
 * one tile plus one margin, and the panel adds a last margin at the right. Four columns take 4 ×
 * (64 + margin) + margin. If the tile's width or margin changes without that metric, the tiles
 * wrap differently.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, overflow: 'hidden' },
  panel: {
    width: metrics.EXPANDABLE_MENU_WIDTH,
    height: '100%',
    backgroundColor: colors.tds_global_color_white,
  },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: spaces.tds_global_space_24 },
  tile: {
    width: metrics.EXPANDABLE_MENU_ITEM_WIDTH,
    height: metrics.EXPANDABLE_MENU_ITEM_HEIGHT,
    alignItems: 'center',
    gap: spaces.tds_global_space_4,
    marginLeft: spaces.tds_global_space_16,
    marginTop: spaces.tds_global_space_24,
  },
  button: { width: metrics.EXPANDABLE_MENU_SHOW_HIDE_BUTTON_WIDTH, gap: spaces.tds_global_space_4 },
  showButton: { position: 'absolute', left: 0, bottom: 0 },
  hideButton: { alignSelf: 'flex-end' },
});
