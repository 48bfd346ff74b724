import { View } from 'react-native';
import { buildStrapiCDNURL } from '@/core/urls';
import { ResizedImage } from '@/design/atoms/ResizedImage';

type Props = { name?: string | null; width?: number; height: number; resizeMode?: 'contain' | 'cover' };

/** Shows an uploaded image. `name` is its file name. Without `width`, the image is as wide as its row. */
export function UploadedImage({ name, width, height, resizeMode = 'contain' }: Props) {
  const size = { width: width ?? ('100%' as const), height };
  if (!name) return <View style={size} />;
  return (
    <ResizedImage
      source={{ uri: buildStrapiCDNURL(name) }}
      width={width}
      height={height}
      resizeMode={resizeMode}
      style={size}
    />
  );
}
