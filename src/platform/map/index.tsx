import { type PointerEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { Position } from '../geolocation/types';
import { STREETS, TILE } from './streets';
import type { MapProps } from './types';

const PIXELS_PER_DEGREE = 300_000;
/** If the pointer moves fewer pixels than this, the gesture is a tap and not a drag. */
const DRAG_FROM = 4;
const LAYER = {
  position: 'absolute',
  left: '50%',
  top: '50%',
  overflow: 'visible',
  pointerEvents: 'none',
} as const;

const ground = () =>
  `url("data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}">${STREETS}</svg>`)}")`;

const shifted = ({ latitude, longitude }: Position, right: number, down: number) => ({
  latitude: latitude - down / PIXELS_PER_DEGREE,
  longitude: longitude + right / PIXELS_PER_DEGREE,
});

/** A map of an invented town, which loads no tiles from a map service. It can be dragged and tapped, but not zoomed. */
export function MapView({ ref, initialRegion, marker, polygon, onPress, onMove, style, testID }: MapProps) {
  const [centre, setCentre] = useState(() => shifted(initialRegion, 0, 0));
  const grip = useRef<{ x: number; y: number; from: Position }>(undefined);
  useImperativeHandle(ref, () => ({ moveTo: (position) => setCentre(position) }), []);

  const pixelsTo = ({ latitude, longitude }: Position) =>
    [
      (longitude - centre.longitude) * PIXELS_PER_DEGREE,
      (centre.latitude - latitude) * PIXELS_PER_DEGREE,
    ] as const;
  const [left, top] = pixelsTo({ latitude: 0, longitude: 0 });

  function draggedTo({ clientX, clientY }: PointerEvent) {
    if (!grip.current) return undefined;
    const { x, y, from } = grip.current;
    return Math.hypot(x - clientX, y - clientY) < DRAG_FROM
      ? undefined
      : shifted(from, x - clientX, y - clientY);
  }

  function take(event: PointerEvent) {
    event.currentTarget.setPointerCapture(event.pointerId);
    grip.current = { x: event.clientX, y: event.clientY, from: centre };
  }

  function drag(event: PointerEvent) {
    const moved = draggedTo(event);
    if (!moved) return;
    setCentre(moved);
    onMove?.(moved);
  }

  function release(event: PointerEvent) {
    const { x, y, width, height } = event.currentTarget.getBoundingClientRect();
    if (grip.current && !draggedTo(event))
      onPress?.(shifted(centre, event.clientX - x - width / 2, event.clientY - y - height / 2));
    grip.current = undefined;
  }

  return (
    <View style={style} testID={testID}>
      <div
        onPointerDown={take}
        onPointerMove={drag}
        onPointerUp={release}
        style={{
          position: 'absolute',
          inset: 0,
          overflow: 'hidden',
          cursor: 'grab',
          touchAction: 'none',
          backgroundImage: ground(),
          backgroundPosition: `calc(50% + ${left % TILE}px) calc(50% + ${top % TILE}px)`,
        }}
      >
        <svg aria-hidden="true" width={1} height={1} style={LAYER}>
          {polygon && (
            <polygon
              points={polygon.corners.map(pixelsTo).join(' ')}
              fill={polygon.fillColor}
              stroke={polygon.strokeColor}
            />
          )}
          {marker && (
            <g data-testid="marker" transform={`translate(${pixelsTo(marker)})`}>
              <path d="M0 0C-6-9-13-15-13-24a13 13 0 0 1 26 0C13-15 6-9 0 0" fill="#f22643" />
              <circle cy={-24} r={5} fill="#fff" />
            </g>
          )}
        </svg>
      </div>
    </View>
  );
}
