import type { Service } from '../core/types';
import { webPages } from '../pages';
import { addresses } from './addresses';
import { analytics } from './analytics';
import { auth } from './auth';
import { basket } from './basket';
import { checkout } from './checkout';
import { consent } from './consent';
import { content } from './content';
import { customerDirectory } from './customerDirectory';
import { favourites } from './favourites';
import { loyalty } from './loyalty';
import { maps } from './maps';
import { marketplaceBasket } from './marketplaceBasket';
import { members } from './members';
import { notifications } from './notifications';
import { orders } from './orders';
import { partner } from './partner';
import { pictures, resizeFor } from './pictures';
import { products } from './products';
import { promotions } from './promotions';
import { recommendations } from './recommendations';
import { refunds } from './refunds';
import { remoteConfig } from './remoteConfig';
import { search } from './search';
import { storefrontCustomers } from './storefrontCustomers';
import { storeLookups } from './stores';
import { switchboard } from './switchboard';
import { user } from './user';
import { wallet } from './wallet';

const sources: Service[] = [
  analytics,
  switchboard,
  auth,
  remoteConfig,
  user,
  addresses,
  maps,
  consent,
  storeLookups,
  ...members,
  refunds,
  wallet,
  partner,
  loyalty,
  customerDirectory,
  storefrontCustomers,
  content,
  favourites,
  marketplaceBasket,
  orders,
  basket,
  checkout,
  recommendations,
  products,
  promotions,
  search,
  notifications,
  pictures,
];

export const services = [...sources, resizeFor(sources), webPages];
