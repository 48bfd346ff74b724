import type { ImageKey } from '@/design/images/imageAssets';
import { Picture } from '../builders/picture';
import type { IconComponent } from '../builders/types';

/** A picture with a margin of a sixteenth of the width on every side. Its box wins over the caller's style. */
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
