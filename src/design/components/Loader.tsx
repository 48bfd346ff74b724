import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { accessibility } from '../accessibility';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { spaces } from '../tokens/spaces';

type Props = {
  /** The width and height in this style also set the size of the animation. */
  containerStyle?: StyleProp<ViewStyle>;
  message?: string;
  hideLoader?: boolean;
};

const loadAnimation = () => import('@/core/assets/animations/loader.json');

/** Covers its parent with a half-transparent layer that blocks all touches. */
export const Veil = ({ style, ...view }: ViewProps) => (
  <View {...view} onStartShouldSetResponder={() => true} style={[styles.veil, style]} />
);

/** Covers its parent with a loading animation and blocks all touches. */
export function Loader({ containerStyle, message, hideLoader }: Props) {
  const { width = spaces.tds_global_space_64, height } = StyleSheet.flatten(containerStyle) ?? {};
  return (
    <Veil role="progressbar" {...accessibility('loader_container')} style={containerStyle}>
      {!hideLoader && (
        <VectorAnimation
          load={loadAnimation}
          style={height ? { width, height } : { width, aspectRatio: 1 }}
        />
      )}
      {message ? <Text style={styles.message}>{message}</Text> : null}
    </Veil>
  );
}

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.withOpacity(colors.tds_global_color_white, 0.5),
  },
  message: {
    ...fonts.style.tds_ui_font_body_regular,
    textAlign: 'center',
    marginTop: spaces.tds_global_space_8,
    marginHorizontal: spaces.tds_global_space_16,
  },
});
