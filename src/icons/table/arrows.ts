/*
 * Builds the icons for direction, expanding and sorting. Generated drawings go through `vector`
 * with colours from the shared inks, and the last three go through `picture` and set no colour.
 * The index of the table exports everything from here, so a new name must not occur in another
 * file that it exports.
 */
import { picture } from '../builders/picture';
import { vector } from '../builders/vector';
import * as art from '../drawings/arrows.generated';
import { black, white } from './inks';

export const ArrowLeftIcon = vector({ drawing: art.arrowLeft, size: 24, color: black });
export const ArrowTopLeftIcon = vector({ drawing: art.arrowTopLeft, size: 24, color: black });
export const ChevronLeftIcon = vector({ drawing: art.chevronLeft, size: 24, color: black });
export const LeftIcon = vector({ drawing: art.back, size: 24, color: white });
/**
 * `only` lists exactly the two settings that have a default here, `color` and `size`.
 */
export const ChevronRightIcon = vector({
  drawing: art.chevronRightHeavy,
  size: 12,
  color: black,
  only: ['color', 'size'],
});
export const ChevronRightSmIcon = vector({ drawing: art.chevronRight, size: 16, color: black });
export const ChevronUpIcon = vector({ drawing: art.chevronUp, size: 16, palette: { color: black } });
export const ChevronDownIcon = vector({ drawing: art.chevronDown, size: 16, color: black });
/**
 * Has the same drawing, size and colour as `ChevronDownIcon`, and adds an image for white. The
 * brackets make the value of `white` the key, so the same white in another spelling is a different
 * key.
 */
export const ChevronDownSmIcon = vector({
  drawing: art.chevronDown,
  size: 16,
  color: black,
  pictures: { [white]: 'chevronDownSmWhite' },
  pictureGrowth: 2,
});
export const ChevronDoubleUpSmIcon = vector({
  drawing: art.chevronDoubleUpTwoTone,
  size: 16,
  color: black,
  fill: white,
});
export const DoubleChevronUpIcon = vector({
  drawing: art.chevronDoubleUp,
  size: 24,
  color: black,
  strokeWidth: 1,
});
export const TreeMenuIcon = vector({ drawing: art.treeBranch, width: 16, height: 14, color: black });
export const SortDefaultIcon = vector({ drawing: art.sortDefault, size: 24, color: black });
export const SortDownIcon = vector({ drawing: art.sortDown, size: 24, color: black });
export const SortUpIcon = vector({ drawing: art.sortUp, size: 24, color: black });
export const SortIcon = vector({ drawing: art.sort, size: 24, color: black });

/**
 * `box` returns the area it receives, so an area of 24 by 24 gives a box of 24 by 24.
 */
export const ChevronRightThinIcon = picture({ image: 'chevronRightThin', size: 24, box: (area) => area });
export const ChevronForwardIcon = picture({ image: 'chevronForwardIcon', width: 12, height: 18 });
export const ChevronDownThinRedIcon = picture({ image: 'chevronDownThinRed', size: 16 });
