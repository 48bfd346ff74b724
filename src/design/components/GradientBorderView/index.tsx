import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { GradientBorder } from './GradientBorder';
import type { GradientBorderProps } from './types';

type Props = ViewProps & Pick<GradientBorderProps, 'gradientProps'>;

const pick = (style: ViewStyle, wanted: (name: string) => boolean): ViewStyle =>
  Object.fromEntries(Object.entries(style).filter(([name]) => wanted(name)));
const isWidth = (name: string) => /^border\w*Width$/.test(name);
const isRadius = (name: string) => /^border\w*Radius$/.test(name);

/** A view with a gradient as its border. The border's widths and radii come from `style`. */
export function GradientBorderView({ gradientProps, style, children, ...view }: Props) {
  const look = StyleSheet.flatten(style) ?? {};
  // The border is a separate layer and takes no space, so its width is added to the padding.
  const room = (side: 'Top' | 'Right' | 'Bottom' | 'Left') =>
    (look[`border${side}Width`] ?? look.borderWidth ?? 0) +
    (Number(look[`padding${side}`] ?? look.padding) || 0);
  const padding = {
    paddingTop: room('Top'),
    paddingRight: room('Right'),
    paddingBottom: room('Bottom'),
    paddingLeft: room('Left'),
  };

  return (
    <View {...view} style={[padding, pick(look, (name) => !isWidth(name))]}>
      {children}
      <GradientBorder gradientProps={gradientProps} {...pick(look, isWidth)} {...pick(look, isRadius)} />
    </View>
  );
}
