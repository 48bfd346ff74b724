import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionOver, keepSession } from '@/clients/sessionToken';
import { afterMs, Later } from '@/core/Later';
import { Loader } from '@/design/components/Loader';
import { LoadFailure } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { WebView } from '@/platform/webView';
import type { WebViewProps } from '@/platform/webView/types';
import { isWebAddress } from '../addresses';

const BLANK = 'about:blank';

export const PageLoader = () => <Loader containerStyle={styles.loader} />;

export const NO_CACHE = { cacheEnabled: false, cacheMode: 'LOAD_NO_CACHE' } as const;

type Props = Omit<WebViewProps, 'source'> & {
  url: string;
  /** For a page that brings its own way out: shown when it cannot be reached, or is long in coming. */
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

/** Phones wait for a silent server for minutes. */
const whenLate = afterMs(20_000);

/** A web view behind a loader, or what stands in its place. An address that is neither http nor https loads nothing. */
export function Page({ url, failureHeader, renderLoading = PageLoader, ...settings }: Props) {
  const isKept = useKeptSession();
  const [opening, setOpening] = useState(0);
  // Later on a payment may be under way, which nobody is invited to send again.
  const [hasCome, setHasCome] = useState(false);

  const renderFailure =
    settings.renderFailure ??
    ((retry) => (
      <View style={styles.failure}>
        {failureHeader}
        <LoadFailure onRetry={retry} />
      </View>
    ));

  const renderLate = () =>
    hasCome ? (
      <View style={styles.failure}>
        {failureHeader}
        <View style={sharedStyles.flex1}>{renderLoading()}</View>
      </View>
    ) : (
      renderFailure(() => setOpening(opening + 1))
    );

  const renderAwaited = () => (
    <Later wait={whenLate} fallback={renderLoading()}>
      {renderLate()}
    </Later>
  );

  function onLoadEnd(address: string) {
    setHasCome(true);
    settings.onLoadEnd?.(address);
  }

  if (!isKept) return renderLoading();
  return (
    <WebView
      {...settings}
      key={opening}
      source={{ uri: isWebAddress(url) ? url : BLANK }}
      renderLoading={renderAwaited}
      renderFailure={(retry) =>
        renderFailure(() => {
          setHasCome(false);
          retry();
        })
      }
      onLoadEnd={onLoadEnd}
    />
  );
}

const styles = StyleSheet.create({
  loader: { backgroundColor: colors.tds_global_color_white },
  failure: { flex: 1, backgroundColor: colors.tds_global_color_white },
});
