/**
 * Builds three animations in the Lottie format as plain objects, which the caller turns into JSON.
 * Small helpers wrap values as constant or keyframed properties, `layer` and `group` place the
 * content, and `composition` puts the layers on a square canvas. Nothing here keeps state, so the
 * same input gives the same JSON, and a hash of that JSON shows whether an animation has changed.
 */
type Point = [x: number, y: number];
type Keyframe = [frame: number, value: number[]];

/**
 * Colour channels run from 0 to 1, in the order red, green, blue, alpha: 0.949 is 242 of 255.
 */
const RED = [0.949, 0.149, 0.263, 1];
const WHITE = [1, 1, 1, 1];

/**
 * `a: 0` tells the player that `k` is the value itself and not a list of keyframes.
 */
const still = (k: unknown) => ({ a: 0, k });

/**
 * `o` is the curve's handle where it leaves a keyframe, `i` the handle where it reaches the next
 * one. These values start and end each step slowly; those of `LINEAR` keep the speed constant.
 */
const EASE = { i: { x: 0.58, y: 1 }, o: { x: 0.42, y: 0 } };
const LINEAR = { i: { x: 1, y: 1 }, o: { x: 0, y: 0 } };

const moving = (keys: Keyframe[], easing = EASE) => ({
  a: 1,
  k: keys.map(([t, s]) => ({ t, s, ...easing })),
});

/**
 * `own` is spread last, so a caller names only what differs from an opaque, upright layer at 100
 * percent scale.
 */
const transform = (own: object) => ({
  o: still(100),
  r: still(0),
  p: still([0, 0, 0]),
  a: still([0, 0, 0]),
  s: still([100, 100, 100]),
  ...own,
});

const LAYER_TYPE = { precomposition: 0, image: 2, shape: 4 };

/**
 * `op` is the frame at which the layer ends. `content` holds what the type needs: `shapes` for a
 * shape, `refId` for an image or a precomposition.
 */
function layer(type: keyof typeof LAYER_TYPE, nm: string, op: number, placement: object, content: object) {
  return { ddd: 0, ty: LAYER_TYPE[type], nm, sr: 1, ip: 0, op, st: 0, ks: transform(placement), ...content };
}

/**
 * The group's own transform goes after its items and uses two coordinates, unlike the three of a
 * layer.
 */
function group(items: object[], offset: Point = [0, 0]) {
  const placement = transform({ ty: 'tr', p: still(offset), a: still([0, 0]), s: still([100, 100]) });
  return { shapes: [{ ty: 'gr', it: [...items, placement] }] };
}

const fill = (color: number[]) => ({ ty: 'fl', c: still(color), o: still(100), r: 1 });

const stroke = (color: number[], width: number, opacity = 100) => ({
  ty: 'st',
  c: still(color),
  o: still(opacity),
  w: still(width),
  lc: 2,
  lj: 2,
});

function composition(side: number, head: object, layers: object[], assets: object[] = []) {
  return { ...head, ip: 0, w: side, h: side, ddd: 0, assets, layers, markers: [] };
}

/** A picture that hops, and a bar below it that flashes when the picture lands. */
export function loaderAnimation(png: Buffer) {
  // The bar's width starts to grow at frame 18, the frame in which `hop` reaches its lowest point.
  // It is back at 0 percent by frame 28.
  const barWidth = moving([
    [18, [0, 100, 100]],
    [22, [196, 100, 100]],
    [28, [0, 100, 100]],
  ]);
  // y grows downwards, so 37.75 is the top of the hop. The positions apply to the picture's
  // centre, because the layer's anchor is half of 102 by 79.
  const hop = moving([
    [0, [44.75, 46.75, 0]],
    [11, [44.75, 37.75, 0]],
    [18, [44.75, 50.75, 0]],
    [24, [44.75, 41.75, 0]],
    [39, [44.75, 45.75, 0]],
  ]);
  const bar = { ty: 'rc', d: 1, s: still([24.716, 2.281]), p: still([0, 0]), r: still(0) };
  return composition(
    90,
    { v: '4.8.0', nm: 'Comp 1', fr: 29.97, op: 35 },
    [
      layer(
        'shape',
        'Shape Layer 1',
        90,
        { p: still([45, 71.5, 0]), a: still([1, 18, 0]), s: barWidth },
        group([bar, stroke(RED, 2), fill(RED)], [0.858, 18.14]),
      ),
      layer(
        'image',
        'Picture',
        90,
        { p: hop, a: still([51, 39.5, 0]), s: still([64.451, 64.451, 100]) },
        { refId: 'image_0' },
      ),
    ],
    [{ id: 'image_0', w: 102, h: 79, u: '', e: 1, p: `data:image/png;base64,${png.toString('base64')}` }],
  );
}

/** An arc that rotates on a faint ring. It is white, because it is shown on coloured buttons. */
export function circleLoaderAnimation() {
  const frames = 54;
  const centre = still([30, 30, 0]);
  const ring = { ty: 'el', d: 1, s: still([40, 40]), p: still([0, 0]) };
  // The first and last values are equal, so the arc doesn't jump when the animation repeats.
  const length = moving([
    [0, [22]],
    [frames / 2, [48]],
    [frames, [22]],
  ]);
  // A full turn at constant speed joins up with the next one. With easing, the arc would slow down
  // at each repeat.
  const turn = moving(
    [
      [0, [0]],
      [frames, [360]],
    ],
    LINEAR,
  );
  // Trims the ring's outline to the part from 0 to `length` percent.
  const arc = { ty: 'tm', m: 1, s: still(0), e: length, o: still(0) };
  return composition(60, { v: '5.7.0', nm: 'Circle loader', fr: 60, op: frames }, [
    layer('shape', 'Arc', frames, { p: centre, r: turn }, group([ring, arc, stroke(WHITE, 5)])),
    layer('shape', 'Ring', frames, { p: centre }, group([ring, stroke(WHITE, 5, 30)])),
  ]);
}

/**
 * The points lie symmetrically around [0, 0], so the bolt grows around its own centre.
 */
const BOLT: Point[] = [
  [4, -16.5],
  [-13, 3],
  [-1.5, 3],
  [-4, 16.5],
  [13, -3],
  [1.5, -3],
];

/**
 * How much the bolt is enlarged and tilted in each frame, from 0 (normal size, upright) to 1. Values above 1 and below 0 make
 * the bolt bounce.
 */
const SWELL: [frame: number, share: number][] = [
  [18, 0],
  [44, 1.18],
  [68, 0.95],
  [92, 1],
  [110, 1],
  [136, -0.18],
  [160, 0.05],
  [184, 0],
];

/** A white bolt that grows and tilts, and then returns to its normal position. */
export function expressAnimation() {
  const frames = 184.23;
  // Turns each share into a value. For 1.18, the scale is 100 + 30 × 1.18 = 135.4 percent and the
  // tilt is 17 × 1.18 = 20.06 degrees.
  const swell = (value: (share: number) => number[]) =>
    moving(SWELL.map(([frame, share]) => [frame, value(share)]));
  const straight = BOLT.map(() => [0, 0]);
  const outline = { ty: 'sh', ks: still({ c: true, v: BOLT, i: straight, o: straight }) };
  const centre = still([32, 32, 0]);
  const bolt = layer(
    'shape',
    'Bolt',
    frames,
    { p: centre, s: swell((share) => [100 + 30 * share, 100 + 30 * share, 100]) },
    group([outline, stroke(WHITE, 3), fill(WHITE)]),
  );
  // Position and anchor are the same point, so the badge rotates around the middle of the canvas
  // without moving.
  const tilt = { p: centre, a: centre, r: swell((share) => [17 * share]) };
  return composition(
    64,
    { v: '5.7.0', nm: 'Express', fr: 60, op: frames },
    [layer('precomposition', 'Badge', frames, tilt, { refId: 'comp_0', w: 64, h: 64 })],
    [{ id: 'comp_0', layers: [bolt] }],
  );
}
