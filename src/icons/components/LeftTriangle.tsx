/*
 * Shows one of two pictures of fixed size, chosen by `small`. Only `small` and `style` are read,
 * so `size`, `width` and `height` have no effect.
 */
import { Picture } from '../builders/picture';
import type { IconProps } from '../builders/types';

const SMALL = { image: 'leftTriangleSmall', imageStyle: { width: 6, height: 13 } } as const;
const MEDIUM = { image: 'leftTriangleMedium', imageStyle: { width: 7, height: 18 } } as const;

/** The pointed left end of a discount tag. */
export function LeftTriangle({ small, style }: IconProps & { small?: boolean }) {
  return <Picture {...(small ? SMALL : MEDIUM)} style={style} />;
}
