import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from './types';

type Props = Pick<WebViewProps, 'style' | 'testID'> & {
  /** Shown on top of the page. */
  cover: ReactNode;
  children: ReactNode;
};

export function PageHolder({ style, testID, cover, children }: Props) {
  return (
    <View style={[styles.holder, style]} testID={testID}>
      {children}
      {cover ? <View style={StyleSheet.absoluteFill}>{cover}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({ holder: { flex: 1, overflow: 'hidden' } });
