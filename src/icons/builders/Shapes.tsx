import { type ComponentType, cloneElement, createElement, type ReactElement, useId } from 'react';
import {
  Circle,
  ClipPath,
  Defs,
  Ellipse,
  G,
  Image,
  Line,
  LinearGradient,
  Mask,
  Path,
  Pattern,
  Polygon,
  Polyline,
  RadialGradient,
  Rect,
  Stop,
  Use,
} from 'react-native-svg';
import { fitFrame } from './fitFrame';
import { fillPlaceholders, type Paints } from './placeholders';
import type { Drawing, Shape, ShapeProps, ShapeTag } from './types';

const elements = {
  path: Path,
  circle: Circle,
  ellipse: Ellipse,
  rect: Rect,
  line: Line,
  polygon: Polygon,
  polyline: Polyline,
  image: Image,
  use: Use,
  g: G,
  defs: Defs,
  clipPath: ClipPath,
  mask: Mask,
  pattern: Pattern,
  linearGradient: LinearGradient,
  radialGradient: RadialGradient,
  stop: Stop,
} satisfies Record<ShapeTag, unknown>;

function resolve(props: ShapeProps, paints: Paints, scope: string): ShapeProps {
  const entries = Object.entries(props).map(([name, value]) => {
    if (name === 'id') return [name, scope + value];
    if (name === 'd' || typeof value === 'number') return [name, value];
    const scoped = value.replace(name === 'href' ? /^#/ : /^url\(#/, `$&${scope}`);
    return [name, fillPlaceholders(scoped, paints)];
  });
  return Object.fromEntries(entries);
}

/**
 * Renders a drawing that is used inside another drawing. `place` sets the position and size of the inner drawing. The `color`
 * and `--name` values in `place` replace the placeholders of the inner drawing.
 */
function drawUsed(drawing: Drawing, place: ShapeProps, paints: Paints, scope: string): ReactElement {
  const { x, y, width, height, ...rest } = place;
  const ownPaints = { ...paints };
  const outer: Record<string, string | number> = {};
  for (const [name, value] of Object.entries(rest)) {
    if (name === 'color' || name.startsWith('--')) ownPaints[name.replace('--', '')] = value;
    else outer[name] = value;
  }
  const { frame, shapes } = drawing();
  const transform = fitFrame(frame, { x, y, width, height });
  return createElement(G, outer, createElement(G, { transform }, ...draw(shapes, ownPaints, scope)));
}

function draw(shapes: Shape[], paints: Paints, scope: string, path = scope): ReactElement[] {
  return shapes.map((shape, index) => {
    const props = resolve(shape[1], paints, scope);
    const here = `${path}${index}-`;
    if (shape[0] === 'drawing') return drawUsed(shape[2], props, paints, here);
    const [tag, , ...children] = shape;
    return createElement(elements[tag] as ComponentType, props, ...draw(children, paints, scope, here));
  });
}

/**
 * Renders the shapes of an icon. The ids inside the shapes get a prefix that is unique to each icon. If two icons on a web page
 * had the same ids and the first icon was hidden, the second icon would have no colour.
 */
export function Shapes({ shapes, paints }: { shapes: Shape[]; paints: Paints }) {
  const scope = `${useId().replace(/\W/g, '')}-`;
  return draw(shapes, paints, scope).map((shape, key) => cloneElement(shape, { key }));
}
