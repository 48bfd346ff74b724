import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { pressTarget } from '@/design/accessibility';
import { FittedLine } from '@/design/atoms/FittedLine';
import { Badge } from '@/design/components/Badge';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { TOP_HEADER_SEARCH_INPUT_HEIGHT } from '@/features/content/tabView/dimensions';
import {
  FLEXI_HEADER_ICON_DIMENSIONS,
  FLEXI_HEADER_ICON_RADIUS,
} from '@/features/product/components/FlexiHeaderIcon';
import { selectBasketBadgeNumber } from '@/features/product/hooks/useFlexiHeaderAnimation';
import { trackSearchStart } from '@/features/search/events';
import { SearchIcon } from '@/icons';
import { Routes } from '@/navigation/routes';
import { basketStartEvent } from '@/navigation/tabBar/basketStartEvent';
import type { AppNavigation } from '@/navigation/types';
import { BASKET_START_SOURCE_EVENT, SOURCE_EVENTS, TriggerTypeValue } from '@/tracking/events';

export const basketButtonId = (count: number) => (count > 0 ? 'cart_button_count' : 'cart_button');
export const openBasket = (navigation: AppNavigation) =>
  navigation.navigate(Routes.Basket, { screen: Routes.BasketMain });

/**
 * A button that looks like a search field and opens the search. The button tracks its own event, in addition to the event that
 * the header tracks.
 */
export function SearchInputEntryPoint({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();

  function press() {
    trackSearchStart(Routes.FlexiPage, TriggerTypeValue.SearchBar, {
      sourceEvent: SOURCE_EVENTS.FLEXI_PAGE_SEARCH_BAR,
    });
    onPress();
  }

  return (
    <Pressable role="button" testID="flexi_search_input" style={styles.field} onPress={press}>
      <SearchIcon size={16} />
      <FittedLine style={styles.placeholder}>{t('search.label.searchPlaceholder')}</FittedLine>
    </Pressable>
  );
}

export function FlexiHeaderBasketIcon({ navigation }: { navigation: AppNavigation }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const count = useAppSelector(selectBasketBadgeNumber);

  function press() {
    dispatch(
      basketStartEvent({ sourceEvent: BASKET_START_SOURCE_EVENT.FLEXI_PAGE, pageName: Routes.FlexiPage }),
    );
    openBasket(navigation);
  }

  return (
    <Pressable
      role="button"
      aria-label={t('basket.title')}
      {...pressTarget(basketButtonId(count))}
      style={[styles.basket, count > 0 && styles.filledBasket]}
      onPress={press}
    >
      <Image
        source={imageAssets.basketFilled}
        alt=""
        contentFit="contain"
        tintColor={count > 0 ? colors.tds_global_color_white : colors.tds_global_color_black}
        style={styles.basketGlyph}
      />
      {count > 0 && <Badge count={count} containerStyle={styles.badge} />}
    </Pressable>
  );
}

const outlined = {
  alignItems: 'center',
  borderWidth: 1,
  borderRadius: FLEXI_HEADER_ICON_RADIUS,
  borderColor: colors.tds_global_color_grey_20,
  backgroundColor: colors.tds_global_color_white,
} as const;

const styles = StyleSheet.create({
  field: {
    ...outlined,
    flex: 1,
    flexDirection: 'row',
    gap: spaces.tds_global_space_10,
    height: TOP_HEADER_SEARCH_INPUT_HEIGHT,
    paddingHorizontal: spaces.tds_global_space_12,
  },
  placeholder: {
    ...fonts.style.tds_ui_font_body_regular,
    flexShrink: 1,
    color: colors.tds_global_color_grey_50,
  },
  basket: { ...outlined, ...FLEXI_HEADER_ICON_DIMENSIONS, justifyContent: 'center' },
  filledBasket: { borderWidth: 0, backgroundColor: colors.tds_global_color_red_90 },
  basketGlyph: { width: 18, height: 18 },
  badge: { top: 0, left: spaces.tds_global_space_24, backgroundColor: colors.tds_global_color_black },
});
