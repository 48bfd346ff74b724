import { Picture } from '../builders/picture';
import type { IconProps } from '../builders/types';

/** Moves the icon up by a tenth of its width, so that the icon is level with a line of text. `top` overrides this offset. */
export function SameDayDeliveryIcon({
  width = 20,
  height = 20,
  top,
  style,
}: IconProps & { top?: number | null }) {
  const imageStyle = { width: Number(width), height: Number(height), top: top ?? -Number(width) / 10 };
  return <Picture image="sameDayDelivery" imageStyle={imageStyle} style={style} />;
}
