/*
 * Builds the hearts, stars and thumbs with which users rate or save something. The four large
 * thumbs on a disc come in pairs, and both icons of a pair share their measures and swap red and
 * white.
 */
import { vector } from '../builders/vector';
import * as art from '../drawings/feedback.generated';
import { black, red, white } from './inks';

export const HeartOutlinedIcon = vector({ drawing: art.heartOutline, size: 24, color: black });
export const HeartFilledIcon = vector({ drawing: art.heartFilled, size: 24, color: black });
export const HeartIcon = vector({ drawing: art.heartLarge, size: 24, color: black });
export const StarOutlinedIcon = vector({ drawing: art.star, size: 22, palette: { color: white } });
export const ThumbsUpIcon = vector({ drawing: art.thumbSmall, size: 14, id: 'thumbsup_icon' });
export const ThumbsUpIconSearch = vector({
  drawing: art.thumbOutlineSmall,
  width: 22,
  height: 20,
  color: black,
});

/** The settings of the thumb icons. `size` changes only the disc, and not the thumb on the disc. */
const face = { size: 56, measures: (size: number) => ({ half: size / 2, radius: size / 2 - 1 }) };
/**
 * For the size of 56, `measures` gives a half of 28 and a radius of 27. The radius stays 1 below
 * the half at other sizes too: 40 gives 20 and 19.
 */
const openFace = { ...face, color: red, palette: { disc: white } };
/**
 * The reverse of `openFace`: what was red is white, and the disc is red. Change the two together,
 * or the pair no longer matches.
 */
const chosenFace = { ...face, color: white, palette: { disc: red } };

export const SatisfiedCircleOutlinedIcon = vector({ drawing: art.thumbUpRing, ...openFace });
export const SatisfiedCircleFilledIcon = vector({ drawing: art.thumbUpDisc, ...chosenFace });
export const NotSatisfiedCircleOutlinedIcon = vector({ drawing: art.thumbDownRing, ...openFace });
export const NotSatisfiedCircleFilledIcon = vector({ drawing: art.thumbDownDisc, ...chosenFace });
