import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from './types';

type Props = Pick<WebViewProps, 'style' | 'testID' | 'renderLoading'> & {
  loading: boolean;
  children: ReactNode;
};

export function PageHolder({ style, testID, loading, renderLoading, children }: Props) {
  return (
    <View style={[styles.holder, style]} testID={testID}>
      {children}
      {loading && renderLoading ? <View style={StyleSheet.absoluteFill}>{renderLoading()}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({ holder: { flex: 1, overflow: 'hidden' } });
