export type Extent = { width: number; height: number };
export type Frame = Extent & { x: number; y: number };
export type Insets = { top: number; bottom: number; left: number; right: number };
export type Placement = 'top' | 'bottom';

type Scene = {
  anchor: Frame;
  bubble: Extent;
  screen: Extent;
  arrow: Extent;
  insets: Insets;
  placement: Placement;
  spacing: number;
};

const CORNER = 8;

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

export const isOnScreen = ({ x, y, width, height }: Frame, screen: Extent) =>
  x + width > 0 && x < screen.width && y + height > 0 && y < screen.height;

/**
 * Centres the bubble on its anchor, within the insets. `placement` chooses the side, above or below the anchor. If the bubble
 * fits on only one side, that side is used instead.
 */
export function placeBubble({ anchor, bubble, screen, arrow, insets, placement, spacing }: Scene) {
  const gap = arrow.height + spacing;
  const above = anchor.y - gap - bubble.height;
  const below = anchor.y + anchor.height + gap;
  const fitsAbove = above >= insets.top;
  const fitsBelow = below + bubble.height <= screen.height - insets.bottom;
  const isAbove = fitsAbove === fitsBelow ? placement === 'top' : fitsAbove;

  const middle = anchor.x + anchor.width / 2;
  const left = clamp(middle - bubble.width / 2, insets.left, screen.width - insets.right - bubble.width);
  const arrowLeft = clamp(middle - left - arrow.width / 2, CORNER, bubble.width - CORNER - arrow.width);
  return { left, top: isAbove ? above : below, arrowLeft, isAbove };
}
