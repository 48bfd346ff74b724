import type { Service } from '../core/types';
import { accountPages } from './account';
import { basketPages } from './basket';
import { checkoutPages } from './checkout';
import { contentPages } from './content';
import { fontRoutes } from './layout';
import { messageCenterPages } from './messageCenter';
import { orderPages } from './orders';
import { partnerPages } from './partner';
import { productListPages } from './productLists';
import { signInPages } from './signIn';
import { walletPages } from './wallet';

/** The retailer's websites. In `services`, they must come last, because some of their routes match many URLs. */
export const webPages: Service = {
  routes: [
    ...fontRoutes,
    ...signInPages,
    ...basketPages,
    ...checkoutPages,
    ...walletPages,
    ...partnerPages,
    ...orderPages,
    ...accountPages,
    ...productListPages,
    ...contentPages,
    ...messageCenterPages,
  ],
};
