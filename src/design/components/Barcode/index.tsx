import { CODE128 } from 'jsbarcode/bin/barcodes/CODE128';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '../../tokens/colors';

const ENCODERS = { CODE128 };

type Props = {
  value: string;
  format?: keyof typeof ENCODERS;
  height: number;
  /** The width of the thinnest bar. It shrinks if the barcode would be wider than `maxWidth`. */
  moduleWidth?: number;
  maxWidth?: number;
  style?: StyleProp<ViewStyle>;
};

const barsOf = (modules: string) =>
  [...modules.matchAll(/1+/g)].map((bar) => `M${bar.index} 0h${bar[0].length}v1H${bar.index}z`).join('');

/** Renders black bars without a background. Renders no bars if `value` is empty or cannot be encoded. */
export function Barcode({ value, format = 'CODE128', height, moduleWidth = 2, maxWidth, style }: Props) {
  const encoder = new ENCODERS[format](value, {});
  const modules = value && encoder.valid() ? encoder.encode().data : '';
  const width = Math.min(modules.length * moduleWidth, maxWidth ?? Number.POSITIVE_INFINITY);

  return (
    <View testID="barcode" role="img" aria-label={value} style={[{ width, height }, style]}>
      {modules ? (
        <Svg width={width} height={height} viewBox={`0 0 ${modules.length} 1`} preserveAspectRatio="none">
          <Path testID="barcode_bars" d={barsOf(modules)} fill={colors.tds_global_color_black_100} />
        </Svg>
      ) : null}
    </View>
  );
}
