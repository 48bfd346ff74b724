import { Image } from 'expo-image';

export const prefetch = (uri: string) => Image.prefetch(uri, 'memory-disk').catch(() => false);
