/*
 * Builds the icons beside search suggestions. The first group is black by default, and the second
 * group, with names that end in New, sets no colour and has a common size of 20 by 20.
 */
import { vector } from '../builders/vector';
import * as art from '../drawings/suggestions.generated';
import { black } from './inks';

export const SearchHistoryIcon = vector({ drawing: art.history, width: 22, height: 20, color: black });
export const SearchTrendingIcon = vector({
  drawing: art.trending,
  frame: null,
  width: 22,
  height: 20,
  color: black,
});
export const SearchPopularIcon = vector({ drawing: art.popular, width: 20, height: 20, color: black });

export const SearchHistoryIconNew = vector({ drawing: art.historyNew, width: 20, height: 20 });
export const SearchTrendingIconNew = vector({ drawing: art.trendingNew, width: 20, height: 20 });
export const SearchPopularIconNew = vector({ drawing: art.popularNew, width: 20, height: 20 });
export const ThumbsUpIconSearchNew = vector({ drawing: art.thumbNew, width: 20, height: 20 });
