import type { Node } from '@native-html/render';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { linking } from '@/platform/linking';
import { WebView } from '@/platform/webView';
import type { PhoneSettings, WebViewMessage } from '@/platform/webView/types';
import { spaces } from '../../tokens/spaces';
import { isSafeLink } from './links';
import { tablePage } from './tablePage';
import { useFontFaces } from './useFontFaces';

const ESTIMATED_ROW_HEIGHT = 34;

function readReport(data: string): { height?: unknown; link?: unknown } {
  try {
    return Object(JSON.parse(data));
  } catch {
    return {};
  }
}

export function HTMLTable({ table, settings }: { table: Node; settings?: PhoneSettings }) {
  const html = tablePage(table, useFontFaces());
  const [measured, setMeasured] = useState<number>();
  const height = measured ?? Math.max(html.split('<tr').length - 1, 1) * ESTIMATED_ROW_HEIGHT;

  const onMessage = ({ data }: WebViewMessage) => {
    const report = readReport(data);
    if (typeof report.height === 'number' && report.height > 0) setMeasured(Math.ceil(report.height));
    if (typeof report.link === 'string' && isSafeLink(report.link)) linking.openURL(report.link);
  };

  return (
    <View style={[styles.holder, { height }]}>
      <WebView
        testID="html_table"
        scrollEnabled={false}
        {...settings}
        source={{ html }}
        shouldLoad={(url) => url === 'about:blank'}
        onMessage={onMessage}
      />
    </View>
  );
}

const styles = StyleSheet.create({ holder: { width: '100%', marginVertical: spaces.tds_global_space_8 } });
