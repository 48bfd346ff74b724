import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';

export function GradientContainer(props: Partial<LinearGradientProps>) {
  const { colors = ['#FFFFFF', '#000000'], start = { x: 0, y: 1 }, end = { x: 1, y: 0 } } = props;
  return <LinearGradient {...props} colors={colors} start={start} end={end} />;
}
