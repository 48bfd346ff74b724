// Made by `npm run art` from sources 53c9112dee8c2111.
import type { Drawing } from '../builders/types';

/**
 * The shaft runs from 20,12 to 4,12. The pen then moves to 11,5 and draws the head through the tip
 * at 4,12 to 11,19.
 */
export const arrowLeft: Drawing = () => ({frame:"0 0 24 24",shapes:[["path",{d:"M20 12H4m7-7-7 7 7 7",stroke:"currentColor",strokeWidth:2,strokeLinecap:"round",strokeLinejoin:"round"}]]});
export const arrowTopLeft: Drawing = () => ({frame:"0 0 16 16",shapes:[["path",{d:"m12.5 12.5-9-9m0 7v-7h7",stroke:"currentColor",strokeWidth:2,strokeLinecap:"round",strokeLinejoin:"round"}]]});
/**
 * Without a `frame` here or in the icon's row, the `Svg` gets no `viewBox`: another size changes
 * the canvas, but the arrow keeps its coordinates in layout units.
 */
export const back: Drawing = () => ({shapes:[["path",{d:"m15 5-7 7 7 7",stroke:"currentColor",strokeWidth:2,strokeLinecap:"square",strokeLinejoin:"round"}]]});
/**
 * The placeholder has no fallback, so the icon's row must supply `strokeWidth`, or the text
 * `var(--strokeWidth)` stays in the prop.
 */
export const chevronDoubleUp: Drawing = () => ({frame:"0 0 24 24",shapes:[["path",{d:"m6 11 6-6 6 6M6 18.5l6-6 6 6",stroke:"currentColor",strokeWidth:"var(--strokeWidth)",strokeLinecap:"round",strokeLinejoin:"round"}]]});
/**
 * The upper arrow takes `fill` and the lower one `color`. `fill` reaches the placeholder only if
 * the row has a default for it; otherwise it goes to the `Svg` element.
 */
export const chevronDoubleUpTwoTone: Drawing = () => ({frame:"0 0 16 16",shapes:[["path",{d:"m4 7.25 4-4 4 4",stroke:"var(--fill)",strokeWidth:1.6,strokeLinecap:"round",strokeLinejoin:"round"}],["path",{d:"m4 12.5 4-4 4 4",stroke:"currentColor",strokeWidth:1.6,strokeLinecap:"round",strokeLinejoin:"round"}]]});
export const chevronDown: Drawing = () => ({frame:"0 0 16 16",shapes:[["path",{d:"M3.25 5.75 8 10.5l4.75-4.75",stroke:"currentColor",strokeWidth:1.6,strokeLinecap:"round",strokeLinejoin:"round"}]]});
export const chevronLeft: Drawing = () => ({frame:"0 0 24 24",shapes:[["path",{d:"M15 4.5 7.5 12l7.5 7.5",stroke:"currentColor",strokeWidth:2,strokeLinecap:"round",strokeLinejoin:"round"}]]});
export const chevronRight: Drawing = () => ({frame:"0 0 16 16",shapes:[["path",{d:"M6 3.25 10.75 8 6 12.75",stroke:"currentColor",strokeWidth:1.6,strokeLinecap:"round",strokeLinejoin:"round"}]]});
/**
 * The smaller frame makes the line heavier at equal size: at 24 units the stroke is 1.9 × 2 = 3.8
 * wide, against 1.6 × 1.5 = 2.4 for `chevronRight`.
 */
export const chevronRightHeavy: Drawing = () => ({frame:"0 0 12 12",shapes:[["path",{d:"m4.25 2 4 4-4 4",stroke:"currentColor",strokeWidth:1.9,strokeLinecap:"round",strokeLinejoin:"round"}]]});
export const chevronUp: Drawing = () => ({frame:"0 0 16 16",shapes:[["path",{d:"M3.25 10.25 8 5.5l4.75 4.75",stroke:"currentColor",strokeWidth:1.6,strokeLinecap:"round",strokeLinejoin:"round"}]]});
/**
 * The triangle is filled and also stroked with round joins, which rounds its corners.
 */
export const sort: Drawing = () => ({frame:"0 0 24 24",shapes:[["path",{d:"M3 6h18M3 12h9m-9 6h5",stroke:"currentColor",strokeWidth:2,strokeLinecap:"round",strokeLinejoin:"round"}],["path",{d:"M15.5 14H21l-2.75 4.25Z",stroke:"currentColor",strokeWidth:1.5,strokeLinecap:"round",strokeLinejoin:"round",fill:"currentColor"}]]});
export const sortDefault: Drawing = () => ({frame:"0 0 24 24",shapes:[["path",{d:"M3 6h7m-7 6h7m-7 6h7m7.5-14v16M14 7.5 17.5 4 21 7.5m-7 9 3.5 3.5 3.5-3.5",stroke:"currentColor",strokeWidth:2,strokeLinecap:"round",strokeLinejoin:"round"}]]});
/**
 * The lines get shorter towards the arrowhead, 10, 7 and 4 units from top to bottom; `sortUp`
 * mirrors this order.
 */
export const sortDown: Drawing = () => ({shapes:[["path",{d:"M3 6h10M3 12h7m-7 6h4M17.5 5v14M14 15.5l3.5 3.5 3.5-3.5",stroke:"currentColor",strokeWidth:2,strokeLinecap:"round",strokeLinejoin:"round"}]]});
export const sortUp: Drawing = () => ({shapes:[["path",{d:"M3 6h4m-4 6h7m-7 6h10m4.5 1V5M14 8.5 17.5 5 21 8.5",stroke:"currentColor",strokeWidth:2,strokeLinecap:"round",strokeLinejoin:"round"}]]});
/**
 * The half-unit coordinates keep the stroke of 1 inside the frame: it covers x from 0 to 1 and y
 * from 13 to 14. Butt caps end the line exactly at the frame's edges.
 */
export const treeBranch: Drawing = () => ({frame:"0 0 16 14",shapes:[["path",{d:"M.5 0v11.5a2 2 0 0 0 2 2H16",stroke:"currentColor",strokeWidth:1,strokeLinecap:"butt",strokeLinejoin:"round"}]]});
