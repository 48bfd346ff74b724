import { View } from 'react-native';
import { buildStrapiCDNURL } from '@/core/urls';
import { ResizedImage } from '@/design/atoms/ResizedImage';

type Props = { name?: string | null; width?: number; height: number; resizeMode?: 'contain' | 'cover' };

/** A picture that a service or a table names by its file among the uploads. Without a width it fills its row. */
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
