import type { SyntheticEvent } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { unstable_createElement as element } from 'react-native-web';
import { useFailure } from '../../images/useFailure';
import { colors } from '../../tokens/colors';
import type { ImageProps } from './types';

/**
 * Renders a plain `img` element instead of `expo-image`. In the browser, `expo-image` renders three elements, measures itself
 * at each render, and renders twice more for each picture. That is too slow for a list of cards.
 */
export function Image(props: ImageProps) {
  const { source, style, testID, contentFit = 'cover', priority, onLoad, onLoadEnd } = props;
  // In the browser, the app's own images are also objects with a `uri`. On phones, they are numbers.
  const uri = typeof source === 'object' ? source.uri : undefined;
  const [hasFailed, fail] = useFailure(uri);
  if (!uri || hasFailed)
    return <View testID={testID} style={[!!uri && props.hasBone && styles.bone, style as ViewStyle]} />;
  if (props.tintColor) {
    const stencil = { backgroundColor: props.tintColor, maskImage: `url("${uri}")` };
    return <View testID={testID} style={[styles.stencil, style as ViewStyle, stencil]} />;
  }

  // An absolutely positioned picture gets a view around it, because an `img` does not stretch between `left` and `right` as a
  // view does.
  const isFramed = StyleSheet.flatten(style).position === 'absolute';
  const picture = element('img', {
    key: props.recyclingKey,
    testID,
    loading: props.loading ?? 'lazy',
    fetchPriority: priority === 'normal' ? undefined : priority,
    src: uri,
    alt: props.alt,
    draggable: props.draggable,
    style: [
      styles.picture,
      props.hasBone && styles.bone,
      styles[contentFit],
      isFramed ? styles.framed : style,
    ],
    onLoad({ currentTarget }: SyntheticEvent<HTMLImageElement>) {
      // Changes the style directly, because a state update would render each card of a list again.
      if (props.hasBone) currentTarget.style.backgroundColor = 'transparent';
      onLoad?.({ source: { width: currentTarget.naturalWidth, height: currentTarget.naturalHeight } });
      onLoadEnd?.();
    },
    onError() {
      fail();
      props.onError?.();
      onLoadEnd?.();
    },
  });
  return isFramed ? <View style={[styles.frame, style as ViewStyle]}>{picture}</View> : picture;
}

const styles = StyleSheet.create({
  // The size of the image element depends only on its style, and not on the size of the image file.
  picture: {
    contain: 'size',
    position: 'relative',
    boxSizing: 'border-box',
    flexShrink: 0,
    borderWidth: 0,
    borderStyle: 'solid',
    color: 'transparent',
  } as ViewStyle,
  bone: { backgroundColor: colors.tds_global_color_grey_20 },
  stencil: { maskSize: 'contain', maskPosition: 'center', maskRepeat: 'no-repeat' } as ViewStyle,
  frame: { overflow: 'hidden' },
  framed: { width: '100%', height: '100%' },
  cover: { objectFit: 'cover' },
  contain: { objectFit: 'contain' },
  fill: { objectFit: 'fill' },
  none: { objectFit: 'none' },
  'scale-down': { objectFit: 'scale-down' },
});
