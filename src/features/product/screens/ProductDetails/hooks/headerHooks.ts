/*
 * Provides the actions behind the basket and share buttons of the product page. Opening the basket
 * depends on whether the page is a popup or a screen of its own, and sharing creates a link,
 * reports it and then opens the share sheet.
 */
import { useDispatch, useStore } from 'react-redux';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { useShare } from '@/design/flashMessage/useShare';
import { hideProductDetailsModalAction } from '@/features/product/actions';
import { getProductDeepLink } from '@/features/product/productUtils/getProductDeepLink';
import {
  selectPreviousRouteProductDetailsModal,
  selectProductDetailsModalVisible,
} from '@/features/product/selectors';
import type { ProductContract } from '@/features/product/types';
import { PAGE_NAME } from '@/features/search/constants';
import { translator } from '@/localisation/translator';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { shareSheet } from '@/platform/share';
import type { RootState } from '@/shell/store/rootReducer';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { ShareType } from '@/tracking/events';
import { productAnalytics } from '@/tracking/productAnalytics';
import { trackError } from '@/tracking/trackError';
import { usePageHost } from '../pageHost';

export function useOpenBasket() {
  const { dispatch, getState } = useStore<RootState>();
  const { isPopup, leave } = usePageHost();
  return () => {
    if (!isPopup) return navigate(Routes.BasketMain);
    // The state is read at the moment of the press, so a press after the sheet has been hidden
    // does nothing.
    if (!selectProductDetailsModalVisible(getState())) return;
    // A stored previous route counts as the basket lying underneath, so hiding the sheet is enough
    // to reveal it. Otherwise the navigation is handed to leave as a callback.
    const basketLiesBelow = !!selectPreviousRouteProductDetailsModal(getState());
    if (basketLiesBelow) dispatch(hideProductDetailsModalAction());
    else leave(() => navigate(Routes.BasketMain));
  };
}

async function share(product: ProductContract, report: (link: string) => void) {
  try {
    const link = await getProductDeepLink(getProductIdWithoutPrefix(product.id));
    // The report comes before the share sheet, so it is sent even if the customer then cancels. If
    // the link cannot be created, nothing is reported.
    report(link);
    // The await keeps a rejected share inside this try block; without it, the error would skip the
    // catch and the 'failed' result.
    return await shareSheet.share(`${translator.t('product.share.shareMessage')} - ${product.title} ${link}`);
  } catch (failure) {
    trackError(failure);
    return 'failed';
  }
}

export function useShareProduct(product: ProductContract) {
  const dispatch = useDispatch();

  const report = (generatedLink: string) =>
    dispatch(
      trackSDKEventAction(AnalyticsEvents.Common.SHARE_CLICK, {
        generatedLink,
        shareType: ShareType.PRODUCT_PAGE,
        ...productAnalytics(product),
        pageName: PAGE_NAME.PDP,
      }),
    );

  return useShare(() => share(product, report));
}
