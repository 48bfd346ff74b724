import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/design/tokens/colors';
import { NO_CACHE, Page } from '@/features/webView/components/Page';
import { useMFEBasketPreviewSync } from '@/features/webView/productsList/useMFEBasketPreviewSync';
import { useProductsListMFEHandleMessage } from '@/features/webView/productsList/useProductsListMFEHandleMessage';
import { useProductsListMFEUrl } from '@/features/webView/productsList/useProductsListMFEUrl';
import type { WebViewHandle } from '@/platform/webView/types';

/** Shows all products of a carousel's collection in a page of the web shop. */
export function CarouselListPageMFE() {
  const webView = useRef<WebViewHandle>(null);
  const url = useProductsListMFEUrl();
  const onMessage = useProductsListMFEHandleMessage(webView);
  useMFEBasketPreviewSync(webView);

  return (
    <View testID="carousel_details_list" style={styles.page}>
      <Page
        {...NO_CACHE}
        ref={webView}
        url={url}
        sharedCookiesEnabled
        thirdPartyCookiesEnabled
        onMessage={onMessage}
        style={styles.page}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.tds_global_color_grey_10 } });
