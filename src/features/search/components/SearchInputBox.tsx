import { useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { SEARCH_INPUT_HEIGHT } from '@/configuration/appConstants';
import { SHOPPING_ON_DEMAND_ENABLED, SHOW_BARCODE_ICON } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import type { RootState } from '@/core/storeHooks';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { selectIsExpressMode } from '@/features/app/selectors';
import { getMegalandingAnalyticsPayload } from '@/features/loyalty/promotions/getMegalandingAnalyticsPayload';
import { getCurrentStoreCode } from '@/features/product/productUtils/availability';
import { getCurrentPageName } from '@/features/product/productUtils/pageNames';
import { BarcodeScanIcon, SearchIcon } from '@/icons';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { TriggerTypeValue } from '@/tracking/events';
import { setIsFocusSearchAction, setIsGlobalSearchAction, setStartLoadingTime } from '../actions';
import { PAGE_NAME } from '../constants';
import { getCategoryNameSelector, getCollectionNameSelector } from '../selectors';

function pageNameOf(state: RootState, routeName: string) {
  if (getCategoryNameSelector(state)) return PAGE_NAME.CATEGORY;
  return getCollectionNameSelector(state) ? PAGE_NAME.COLLECTION : getCurrentPageName(routeName);
}

type Props = { isExpressMode?: boolean; goToSearchPage: () => void };

/** The search box of the headers. Nothing is typed into it: a press opens the search page. */
export function SearchInputBox({ isExpressMode, goToSearchPage }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const navigation = useNavigation<AppNavigation>();
  const route = useRoute();
  const hasScanner = useFeatureToggle(SHOW_BARCODE_ICON) && !isExpressMode;

  function trackStart(triggerType: string) {
    const state = store.getState();
    dispatch(
      trackSDKEventAction(AnalyticsEvents.Search.SEARCH_START, {
        pageName: pageNameOf(state, route.name),
        engine: 'typesense',
        storeCode: getCurrentStoreCode(),
        timestamp: Date.now(),
        triggerType,
        loadingTime: 0,
        ...getMegalandingAnalyticsPayload(route, navigation.getState().routes),
        ...(getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) && { fromExpress: selectIsExpressMode(state) }),
      }),
    );
  }

  function openSearch() {
    trackStart(TriggerTypeValue.SearchBar);
    goToSearchPage();
  }

  function openScanner() {
    dispatch(setIsFocusSearchAction(false));
    dispatch(setIsGlobalSearchAction(true));
    navigation.navigate(Routes.BarcodeScanner, { pagename: getCurrentPageName(route.name) });
    dispatch(setStartLoadingTime(Date.now()));
    trackStart(TriggerTypeValue.Barcode);
  }

  return (
    <View style={styles.box}>
      <Pressable role="button" {...accessibility('input_search')} style={styles.field} onPress={openSearch}>
        <SearchIcon />
        <Text numberOfLines={1} style={styles.placeholder}>
          {t('search.label.searchPlaceholder')}
        </Text>
      </Pressable>
      {hasScanner && (
        <IconButton
          aria-label={t('screens.names.scanner')}
          icon={<BarcodeScanIcon size={18} />}
          containerStyle={styles.scanner}
          onPress={openScanner}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    height: SEARCH_INPUT_HEIGHT,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_24,
    borderColor: colors.tds_global_color_grey_20,
    backgroundColor: colors.tds_global_color_white,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_10,
    paddingHorizontal: spaces.tds_global_space_12,
  },
  placeholder: {
    ...fonts.style.tds_ui_font_body_regular,
    color: colors.tds_global_color_grey_50,
    flexShrink: 1,
  },
  scanner: { paddingHorizontal: spaces.tds_global_space_14 },
});
