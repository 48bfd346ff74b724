import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { spaces } from '../tokens/spaces';
import { Pointer } from './Pointer';

const POINTER = { width: 16, height: 11 };

/** Shows a speech bubble in the normal layout of a screen. The bubble's pointer points at the element above the bubble. */
export function GapView({
  children,
  gapColor = 'rgba(0,0,0,0.8)',
}: PropsWithChildren<{ gapColor?: string }>) {
  return (
    <View style={styles.gap}>
      <View>
        <Pointer {...POINTER} color={gapColor} style={styles.pointer} />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gap: { paddingTop: spaces.tds_global_space_12 },
  pointer: { top: -POINTER.height, left: '50%' },
});
