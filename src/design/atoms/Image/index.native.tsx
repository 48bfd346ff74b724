import { Image as ImageView, type ImageProps as ViewProps } from 'expo-image';
import type { ComponentType } from 'react';
import type { ImageProps } from './types';

const View = ImageView as ComponentType<
  Omit<ImageProps, 'hasBone'> & Pick<ViewProps, 'placeholder' | 'placeholderContentFit'>
>;

/** One pixel of the grey that placeholders have. */
const BONE = { blurhash: '00QvwR' };

export const Image = ({ hasBone, ...image }: ImageProps) => (
  <View {...image} {...(hasBone && { placeholder: BONE, placeholderContentFit: 'fill' })} />
);
