import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionOver, keepSession } from '@/clients/sessionToken';
import { Loader } from '@/design/components/Loader';
import { LoadFailure } from '@/design/molecules/ScreenState';
import { colors } from '@/design/tokens/colors';
import { WebView } from '@/platform/webView';
import type { WebViewProps } from '@/platform/webView/types';
import { isWebAddress } from '../addresses';

const BLANK = 'about:blank';

export const PageLoader = () => <Loader containerStyle={styles.loader} />;

export const NO_CACHE = { cacheEnabled: false, cacheMode: 'LOAD_NO_CACHE' } as const;

type Props = Omit<WebViewProps, 'source'> & {
  url: string;
  /** For a page that brings its own way out: shown when it cannot be reached. */
  failureHeader?: ReactNode;
};

const KEEPING_MS = 20_000;

/** Pages know the customer by a cookie, and take an old one for a guest's: also a page that stands open for long. */
function useKeptSession() {
  const [isKept, setKept] = useState(() => !isSessionOver());
  useEffect(() => {
    if (!isKept) keepSession().finally(() => setKept(true));
    const timer = setInterval(keepSession, KEEPING_MS);
    return () => clearInterval(timer);
  }, [isKept]);
  return isKept;
}

/** A web view behind a loader, or what stands in its place. An address that is neither http nor https loads nothing. */
export function Page({ url, failureHeader, renderLoading = PageLoader, ...settings }: Props) {
  if (!useKeptSession()) return renderLoading();
  return (
    <WebView
      source={{ uri: isWebAddress(url) ? url : BLANK }}
      renderLoading={renderLoading}
      renderFailure={(retry) => (
        <View style={styles.failure}>
          {failureHeader}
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
