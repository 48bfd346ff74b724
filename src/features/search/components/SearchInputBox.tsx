import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { MULTI_LIST_SEARCH_FLAG, SHOW_BARCODE_ICON } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { lazyPart } from '@/core/lazyPart';
import { pressTarget } from '@/design/accessibility';
import { FittedLine } from '@/design/atoms/FittedLine';
import { IconButton } from '@/design/components/IconButton';
import { getCurrentPageName } from '@/features/product/productUtils/pageNames';
import { BarcodeScanIcon, MultiListIcon, SearchIcon } from '@/icons/table/controls';
import { Routes } from '@/navigation/routes';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SOURCE_EVENTS, TriggerTypeValue } from '@/tracking/events';
import { setIsFocusSearchAction, setStartLoadingTime } from '../actions';
import { dispatchAll } from '../connectors';
import { PAGE_NAME, SEARCH_PERFORM_SOURCE_EVENT } from '../constants';
import { pageNameOfBox, reportNextSearch, trackSearchEvent, trackSearchStart } from '../events';
import { useBoxTexts } from '../hooks/useBoxTexts';
import { useSearchScreen } from '../hooks/useSearchScreen';
import { startMultiListSearch } from '../multiList/tabs';
import { AnimatedSearchContainer } from './AnimatedSearchContainer';
import { boxStyles } from './boxStyles';

const MultiListSearchModel = lazyPart(
  async () => (await import('../multiList/MultiListSearchModel')).MultiListSearchModel,
);

type Props = {
  /** If true, the box has buttons for a shopping list and the barcode scanner, and reports presses to analytics. */
  showOverlay?: boolean;
  isExpressMode?: boolean;
  isFromMultiSearch?: boolean;
  goToSearchPage: () => void;
};

/** The search box in the headers. Customers can't type in it: a press opens the search page. */
export function SearchInputBox({ showOverlay, isExpressMode, isFromMultiSearch, goToSearchPage }: Props) {
  const { t } = useTranslation();
  const { route, megaLanding } = useSearchScreen();
  const { text, placeholder } = useBoxTexts(isFromMultiSearch);
  const hasButtons = useFeatureToggle(SHOW_BARCODE_ICON) && showOverlay && !isExpressMode;
  const isHome = showOverlay && route.name === Routes.HomePage;

  function onPressSearchBoxAction() {
    if (showOverlay) trackSearchStart(pageNameOfBox(route.name), TriggerTypeValue.SearchBar, megaLanding());
    goToSearchPage();
  }

  return (
    <View style={boxStyles.box}>
      <Pressable
        role="button"
        aria-label={isHome ? t('search.label.searchPlaceholder') : undefined}
        {...pressTarget('input_search')}
        style={boxStyles.field}
        onPress={onPressSearchBoxAction}
      >
        <SearchIcon size={16} />
        {isHome ? (
          <AnimatedSearchContainer />
        ) : (
          <FittedLine style={[boxStyles.text, !text && boxStyles.placeholder]}>
            {text || placeholder}
          </FittedLine>
        )}
      </Pressable>
      {hasButtons ? (
        <>
          <MultiListButton />
          <ScannerButton />
        </>
      ) : null}
    </View>
  );
}

function ScannerButton() {
  const { t } = useTranslation();
  const { navigation, route, megaLanding } = useSearchScreen();

  function openBarcodeScanner() {
    dispatchAll(setIsFocusSearchAction(false));
    navigation.navigate(Routes.BarcodeScanner, { pagename: getCurrentPageName(route.name) });
    dispatchAll(setStartLoadingTime(Date.now()));
    trackSearchStart(pageNameOfBox(route.name), TriggerTypeValue.Barcode, megaLanding());
  }

  return (
    <IconButton
      aria-label={t('screens.names.scanner')}
      hitSlop={4}
      icon={<BarcodeScanIcon size={18} />}
      containerStyle={boxStyles.button}
      onPress={openBarcodeScanner}
    />
  );
}

function MultiListButton() {
  const { t } = useTranslation();
  const { navigation, route } = useSearchScreen();
  // Undefined until the first press, which loads the code of the sheet.
  const [sheet, setSheet] = useState<{ isVisible: boolean; pageName: string }>();
  if (!useFeatureToggle(MULTI_LIST_SEARCH_FLAG)) return null;

  const close = () => setSheet((open) => open && { ...open, isVisible: false });

  function onPressMutlilistSearch() {
    const pageName = pageNameOfBox(route.name);
    trackSearchEvent(AnalyticsEvents.Search.LIST_SEARCH_CLICK, { pageName, sourceEvent: SOURCE_EVENTS.ICON });
    setSheet({ isVisible: true, pageName });
  }

  function onPressSearchAllBtnAction() {
    close();
    reportNextSearch({
      sourceEvent: SEARCH_PERFORM_SOURCE_EVENT.MULTI_LIST_SEARCH,
      pageName: PAGE_NAME.HOME_PAGE,
    });
    navigation.navigate(Routes.Search, { isExpressMode: false, ...startMultiListSearch() });
  }

  return (
    <>
      <IconButton
        aria-label={t('search.label.shoppingList')}
        accessibilityId="multi_list_search_button"
        hitSlop={4}
        icon={<MultiListIcon size={18} />}
        containerStyle={boxStyles.button}
        onPress={onPressMutlilistSearch}
      />

      {sheet && (
        <MultiListSearchModel {...sheet} onDismissSheet={close} searchBtnAll={onPressSearchAllBtnAction} />
      )}
    </>
  );
}
