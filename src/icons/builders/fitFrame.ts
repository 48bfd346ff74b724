export type Place = { x?: unknown; y?: unknown; width?: unknown; height?: unknown };

const round = (value: number) => Number(value.toFixed(5));

/**
 * Returns the SVG transform that scales a drawing to fit into `place`, and centres it there. `frame` is the drawing's
 * `viewBox`. `place` may have only a width or only a height.
 */
export function fitFrame(frame: string | undefined, place: Place): string {
  const [x, y] = [Number(place.x ?? 0), Number(place.y ?? 0)];
  if (!frame) return `translate(${x} ${y})`;

  const [left = 0, top = 0, frameWidth = 1, frameHeight = 1] = frame.split(/[ ,]+/).map(Number);
  const [width, height] = [Number(place.width), Number(place.height)];
  const scales = [width / frameWidth, height / frameHeight].filter(Number.isFinite);
  const scale = scales.length > 0 ? Math.min(...scales) : 1;
  const margin = (side: number, frameSide: number) =>
    Number.isNaN(side) ? 0 : (side - frameSide * scale) / 2;

  const dx = x + margin(width, frameWidth) - left * scale;
  const dy = y + margin(height, frameHeight) - top * scale;
  return `translate(${round(dx)} ${round(dy)}) scale(${round(scale)})`;
}
