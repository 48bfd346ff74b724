import { StyleSheet, View } from 'react-native';
import { useEndlessSweep } from '../hooks/useEndlessSweep';
import { AnimatedDot } from './AnimatedDot';

const ANIMATION_DURATION = 800;

export function ThreeDotsLoader({ dotColor }: { dotColor?: string }) {
  const animation = useEndlessSweep(ANIMATION_DURATION, { reverse: true });
  return (
    <View role="progressbar" style={styles.row}>
      {[0, 1, 2].map((index) => (
        <AnimatedDot key={index} index={index} animation={animation} color={dotColor} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: 19, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
