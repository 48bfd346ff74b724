import type { ImageKey } from '@/design/images/imageAssets';
import { Picture } from '../builders/picture';
import type { IconComponent } from '../builders/types';

/**
 * Creates an icon from an image file, with a margin of a sixteenth of its width on every side. The caller's `style` cannot
 * change the icon's size or alignment.
 */
export function insetBadge(image: ImageKey): IconComponent {
  return ({ width = 32, height = 32, style } = {}) => {
    const box = { width: Number(width), height: Number(height) };
    const margins = box.width / 8;
    return (
      <Picture
        image={image}
        imageStyle={{ width: box.width - margins, height: box.height - margins }}
        style={[style, { alignItems: 'center', justifyContent: 'center' }, box]}
      />
    );
  };
}
