import { type ComponentRef, useRef, useState } from 'react';
import { Platform, StyleSheet, type TextProps } from 'react-native';
import { Text } from './Text';

const LEAST_SCALE = 0.75;

type Props = Omit<TextProps, 'children'> & { children?: string };

/** The browser knows no `adjustsFontSizeToFit`. */
function MeasuredLine({ style, ...props }: Props) {
  const line = useRef<ComponentRef<typeof Text>>(null);
  const [scale, setScale] = useState(1);
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};

  function fit() {
    const { clientWidth = 0, scrollWidth = 0 } = (line.current ?? {}) as Record<string, number>;
    if (scrollWidth > clientWidth) setScale(Math.max(LEAST_SCALE, (scale * (clientWidth - 1)) / scrollWidth));
  }
  return (
    <Text {...props} ref={line} onLayout={fit} style={[style, scale < 1 && { fontSize: fontSize * scale }]} />
  );
}

/** One line, which gets smaller before it is cut. */
export const FittedLine = (props: Props) =>
  Platform.OS === 'web' ? (
    <MeasuredLine key={props.children} numberOfLines={1} {...props} />
  ) : (
    <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={LEAST_SCALE} {...props} />
  );
