import { vector } from '../builders/vector';
import * as art from '../drawings/loyalty.generated';

/** The icons in the list of loyalty benefits have the same width, so that the texts beside them are aligned. */
const feature = { frame: null, width: 75 };

export const LoyaltyWalletIcon = vector({ drawing: art.wallet, ...feature, height: 67 });
export const LoyaltySalesV2Icon = vector({ drawing: art.sales, ...feature, height: 75 });
export const LoyaltyBasketProductsIcon = vector({ drawing: art.basketProducts, ...feature, height: 60 });
export const LoyaltyUseAsCashCollectIcon = vector({ drawing: art.cook, ...feature, height: 78 });
export const LoyaltyCoinsV3 = vector({ drawing: art.coins, size: feature.width });

export const LoyaltyVoucherIcon = vector({ drawing: art.voucher, size: 24 });

const celebration = { frame: null, width: 241, height: 102 };

export const WelcomePointsRewardIcon = vector({ drawing: art.welcomePoints100, ...celebration });
export const WelcomePointsRewardIcon2 = vector({ drawing: art.welcomePoints200, ...celebration });
