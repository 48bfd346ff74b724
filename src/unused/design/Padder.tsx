// Unused. Instead, components set the padding in their own styles.
import { View, type ViewProps } from 'react-native';
import { fontSizeGlobal } from '@/design/tokens/fonts';

type Props = Pick<ViewProps, 'style' | 'children'> & { height?: number; width?: number; size?: number };

/** Adds padding: half of `height` above and below the children, and half of `width` on each side. `size` replaces both. */
export function Padder({ height = 5, width = 0, size, style, children }: Props) {
  const vertical = size ?? (height || fontSizeGlobal.tds_global_font_size_8);
  const horizontal = size ?? width;

  return (
    <View style={[{ paddingVertical: vertical / 2, paddingHorizontal: horizontal / 2 }, style]}>
      {children}
    </View>
  );
}
