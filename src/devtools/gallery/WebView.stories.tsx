import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import type { Story } from '@/design/story';
import { WebView } from '@/platform/webView';
import type { WebViewHandle } from '@/platform/webView/types';

const GREETING = `<button onclick="ReactNativeWebView.postMessage('hello')">Say hello</button>`;

/** Shows the web page whose URL is in the parameter `page`, and lists the events that the web view reports. */
function Conversation() {
  const uri = new URLSearchParams(globalThis.location?.search).get('page');
  const view = useRef<WebViewHandle>(null);
  const [reports, setReports] = useState<string[]>([]);
  const note = (report: string) => setReports((earlier) => [...earlier, report]);
  const shouldLoad = (url: string) => {
    note(`asked ${url}`);
    return !url.includes('outside');
  };

  return (
    <>
      <View style={{ height: 120 }}>
        <WebView
          ref={view}
          source={uri ? { uri } : { html: GREETING }}
          shouldLoad={shouldLoad}
          onMessage={({ data, url }) => note(`message ${data} from ${url}`)}
          onNavigationStateChange={({ url, loading, canGoBack }) =>
            loading || note(`at ${url}, back ${canGoBack}`)
          }
          onError={({ url }) => note(`failed ${url}`)}
        />
      </View>
      <Button small outline title="Send" onPress={() => view.current?.postMessage('ping')} />
      <Button small outline title="Back" onPress={() => view.current?.goBack()} />
      <Text testID="reports">{reports.join('\n')}</Text>
    </>
  );
}

export const stories: Story[] = [{ name: 'conversation', render: Conversation }];
