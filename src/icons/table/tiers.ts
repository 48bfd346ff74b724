/*
 * Builds one badge for each loyalty tier from generated drawings. No colour is set, so a tier is
 * told apart by its drawing. The sizes form two groups, 30 and 44.
 */
import { vector } from '../builders/vector';
import * as art from '../drawings/tiers.generated';

// Do not rename these icons: the data of the loyalty campaigns refers to them by name.
export const TierNo = vector({ drawing: art.none, size: 30 });
export const TierMember = vector({ drawing: art.member, size: 30 });
export const TierBronze = vector({ drawing: art.bronze, size: 30 });
export const TierSilver = vector({ drawing: art.silver, size: 30 });
export const TierGold = vector({ drawing: art.gold, size: 30 });
export const TierPlatinum = vector({ drawing: art.platinum, size: 30 });
export const TierDiamond = vector({ drawing: art.greyDiamond, size: 30 });
/**
 * Has the same drawing as `TierDiamond`, at 44 instead of 30, so an edit to it changes both.
 */
export const TierGreyDiamond = vector({ drawing: art.greyDiamond, size: 44 });
export const TierBlueDiamond = vector({ drawing: art.blueDiamond, size: 44 });
export const TierPinkDiamond = vector({ drawing: art.pinkDiamond, size: 44 });
