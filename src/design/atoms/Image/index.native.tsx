import { Image as ImageView, type ImageProps as ViewProps } from 'expo-image';
import type { ComponentType } from 'react';
import { useFailure } from '../../images/useFailure';
import type { ImageProps } from './types';

const View = ImageView as ComponentType<
  Omit<ImageProps, 'hasBone' | 'source'> & Pick<ViewProps, 'placeholder' | 'placeholderContentFit' | 'source'>
>;

/** One pixel of the grey that placeholders have. */
const BONE = { blurhash: '00QvwR' };

export function Image({ hasBone, source, onError, ...image }: ImageProps) {
  const [hasFailed, fail] = useFailure(typeof source === 'object' ? source.uri : undefined);
  return (
    <View
      {...image}
      {...(hasBone && { placeholder: BONE, placeholderContentFit: 'fill' })}
      // The view asks for a picture only when it is given one.
      source={hasFailed ? null : source}
      onError={() => {
        fail();
        onError?.();
      }}
    />
  );
}
