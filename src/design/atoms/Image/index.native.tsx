import { Image as ImageView } from 'expo-image';
import type { ComponentType } from 'react';
import type { ImageProps } from './types';

export const Image = ImageView as ComponentType<ImageProps>;
