import { Picture } from '../builders/picture';
import type { IconProps } from '../builders/types';

/** Raised by a tenth of its width, to sit level with a line of text, unless `top` says otherwise. */
export function SameDayDeliveryIcon({
  width = 20,
  height = 20,
  top,
  style,
}: IconProps & { top?: number | null }) {
  const imageStyle = { width: Number(width), height: Number(height), top: top ?? -Number(width) / 10 };
  return <Picture image="sameDayDelivery" imageStyle={imageStyle} style={style} />;
}
