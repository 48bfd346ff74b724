import { useState } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { sharedStyles } from '@/design/sharedStyles';
import { useFetchFavouriteData } from '@/features/favourites/hooks/listHooks';
import type { AppNavigation } from '@/navigation/types';
import type { PageAnalytic } from '@/tracking/types';
import { useHandleHardwareBackPress, useLeaveProductPage } from '../../hooks/sheetHooks';
import { useHeaderScroll } from '../../hooks/useFlexiHeaderAnimation';
import type { ProductContract } from '../../types';
import { useIsGestureSheet } from './hooks/layoutHooks';
import { usePDPRecommendations } from './hooks/recommendationHooks';
import { useAddToBasket } from './hooks/useAddToBasket';
import { usePageAnalytics } from './hooks/usePageAnalytics';
import { usePageQuantity } from './hooks/usePageQuantity';
import { useShownProduct } from './hooks/useShownProduct';
import { PdpHeader } from './PdpHeader';
import { PendingPage } from './PendingPage';
import { ProductDetailsPage } from './ProductDetailsPage';
import { PageHostContext } from './pageHost';
import type { Opening } from './types';

type Props = Opening & {
  /** The product from the Redux store, if it has loaded. */
  product?: ProductContract;
  navigation: AppNavigation;
  isPopup?: boolean;
};

export function ProductDetailsContainer(props: Props) {
  const [attempt, setAttempt] = useState(0);
  return <LoadingAttempt key={attempt} {...props} onRetry={() => setAttempt(attempt + 1)} />;
}

function LoadingAttempt({
  product: stored,
  navigation,
  isPopup = false,
  onRetry,
  ...opening
}: Props & { onRetry: () => void }) {
  const { productId } = opening;
  const host = { productId, navigation, isPopup, leave: useLeaveProductPage(isPopup) };
  const { product, hasFailed } = useShownProduct(host, stored);
  const analytic = usePageAnalytics(opening, product);
  useHandleHardwareBackPress(navigation, isPopup);
  usePDPRecommendations(host);
  useFetchFavouriteData();

  return (
    <PageHostContext value={host}>
      {product ? (
        // The key resets the page when the sheet opens another product: the page starts at its top, with that product's
        // quantity.
        <LoadedPage key={product.id} product={product} opening={opening} analytic={analytic} />
      ) : (
        <PendingPage hasFailed={hasFailed} onRetry={onRetry} />
      )}
    </PageHostContext>
  );
}

type LoadedProps = { product: ProductContract; opening: Opening; analytic?: PageAnalytic };

function LoadedPage({ product, opening, analytic }: LoadedProps) {
  const barFollowsKeyboard = useIsGestureSheet();
  const scroll = useHeaderScroll();
  const quantity = usePageQuantity(product);
  const adding = useAddToBasket({ product, opening, analytic });

  return (
    <KeyboardAvoidingView
      testID="product_page"
      enabled={!barFollowsKeyboard}
      // Android needs "padding" too, because an edge-to-edge window does not shrink when the keyboard opens.
      behavior="padding"
      style={sharedStyles.flex1}
    >
      <PdpHeader product={product} scrollY={scroll.scrollY} />
      <ProductDetailsPage product={product} {...quantity} {...adding} analytic={analytic} scroll={scroll} />
    </KeyboardAvoidingView>
  );
}
