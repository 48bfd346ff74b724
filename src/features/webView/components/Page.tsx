import { StyleSheet, View } from 'react-native';
import { Loader } from '@/design/components/Loader';
import { LoadFailure } from '@/design/molecules/ScreenState';
import { colors } from '@/design/tokens/colors';
import { WebView } from '@/platform/webView';
import type { WebViewProps } from '@/platform/webView/types';
import { isWebAddress } from '../addresses';

const BLANK = 'about:blank';

export const PageLoader = () => <Loader containerStyle={styles.loader} />;

export const NO_CACHE = { cacheEnabled: false, cacheMode: 'LOAD_NO_CACHE' } as const;

/** A web view behind a loader. An address that is neither http nor https loads nothing. */
export function Page({ url, ...settings }: Omit<WebViewProps, 'source'> & { url: string }) {
  return (
    <WebView
      source={{ uri: isWebAddress(url) ? url : BLANK }}
      renderLoading={() => <PageLoader />}
      renderFailure={(retry) => (
        <View style={styles.failure}>
          <LoadFailure onRetry={retry} />
        </View>
      )}
      {...settings}
    />
  );
}

const styles = StyleSheet.create({
  loader: { backgroundColor: colors.tds_global_color_white },
  failure: { flex: 1, backgroundColor: colors.tds_global_color_white },
});
