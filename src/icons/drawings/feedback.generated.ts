// Made by `npm run art` from sources 19fd1d9fc8ef474d.
import type { Drawing } from '../builders/types';
import * as $motifs from './motifs.generated';

/**
 * `--line` and `--inside` are settings for drawings that reuse this heart. Without them it is an
 * outline, 2 units wide.
 */
export const heart: Drawing = () => ({frame:"0 0 24 24",shapes:[["path",{d:"M12 20.5C6.5 17 2.75 13.3 2.75 8.9A4.9 4.9 0 0 1 7.65 4c1.85 0 3.4.95 4.35 2.5A5 5 0 0 1 16.35 4a4.9 4.9 0 0 1 4.9 4.9c0 4.4-3.75 8.1-9.25 11.6Z",stroke:"currentColor",strokeWidth:"var(--line, 2)",strokeLinecap:"round",strokeLinejoin:"round",fill:"var(--inside, none)"}]]});
/**
 * `currentColor` in the place is resolved with the outer colour before it becomes `--inside`, so
 * the heart is filled with the icon's own colour.
 */
export const heartFilled: Drawing = () => ({frame:"0 0 24 24",shapes:[["drawing",{"--inside":"currentColor"},heart],["path",{d:"M15.9 7.3A2.1 2.1 0 0 1 18 9.7",stroke:"#fff",strokeWidth:2,strokeLinecap:"round",strokeLinejoin:"round"}]]});
export const heartLarge: Drawing = () => ({frame:"0 0 64 64",shapes:[["drawing",{x:0,y:0,width:64,height:64,"--line":1.125},heart]]});
export const heartOutline: Drawing = () => ({frame:"0 0 24 24",shapes:[["drawing",{},heart],["path",{d:"M15.9 7.3A2.1 2.1 0 0 1 18 9.7",stroke:"currentColor",strokeWidth:1.75,strokeLinecap:"round",strokeLinejoin:"round"}]]});
export const star: Drawing = () => ({frame:"0 0 22 21",shapes:[["path",{d:"m11 1 3 6.27 6.89.92-5.04 4.79 1.26 6.83L11 16.5l-6.11 3.31 1.26-6.83-5.04-4.79L8 7.27Z",stroke:"currentColor",strokeWidth:1,strokeLinecap:"round",strokeLinejoin:"round"}]]});
/**
 * Without a `viewBox`, the disc can follow the icon's size only through `--half`, while the hand
 * keeps its fixed place. The rotation goes on the outer group and the fitting on the inner one, so
 * the hand is placed first and then turned around 28,28.
 */
export const thumbDownDisc: Drawing = () => ({shapes:[["circle",{cx:"var(--half)",cy:"var(--half)",r:"var(--half)",fill:"var(--disc)"}],["drawing",{x:14,y:13.5,width:28,height:28,transform:"rotate(180 28 28)"},$motifs.thumbOutline]]});
/**
 * A stroke lies half outside its circle, so the radius must be 1 less than `--half` for the ring
 * to end at the edge: with 40, a radius of 39 plus 1.
 */
export const thumbDownRing: Drawing = () => ({shapes:[["circle",{cx:"var(--half)",cy:"var(--half)",r:"var(--radius)",fill:"var(--disc)",stroke:"currentColor",strokeWidth:2}],["drawing",{x:14,y:13.5,width:28,height:28,transform:"rotate(180 28 28)"},$motifs.thumbOutline]]});
export const thumbOutlineSmall: Drawing = () => ({shapes:[["drawing",{x:-0.4,y:-0.9,width:18.4,height:18.4},$motifs.thumbOutline]]});
/**
 * `color` in the place overrides the outer colour for the motif, so the hand stays white whatever
 * colour the caller passes.
 */
export const thumbSmall: Drawing = () => ({shapes:[["drawing",{x:-0.5,y:-0.5,width:15,height:15,color:"#fff"},$motifs.thumb]]});
export const thumbUpDisc: Drawing = () => ({shapes:[["circle",{cx:"var(--half)",cy:"var(--half)",r:"var(--half)",fill:"var(--disc)"}],["drawing",{x:14,y:13.5,width:28,height:28},$motifs.thumbOutline]]});
export const thumbUpRing: Drawing = () => ({shapes:[["circle",{cx:"var(--half)",cy:"var(--half)",r:"var(--radius)",fill:"var(--disc)",stroke:"currentColor",strokeWidth:2}],["drawing",{x:14,y:13.5,width:28,height:28},$motifs.thumbOutline]]});
