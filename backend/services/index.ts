import type { Service } from '../core/types';
import { analytics } from './analytics';
import { auth } from './auth';
import { customerDirectory } from './customerDirectory';
import { membership } from './membership';
import { pictures, resizeFor } from './pictures';
import { products } from './products';
import { remoteConfig } from './remoteConfig';
import { search } from './search';
import { storefrontCustomers } from './storefrontCustomers';
import { storeLookups } from './stores';
import { switchboard } from './switchboard';
import { user } from './user';

const sources: Service[] = [
  analytics,
  switchboard,
  auth,
  remoteConfig,
  user,
  storeLookups,
  membership,
  customerDirectory,
  storefrontCustomers,
  products,
  search,
  pictures,
];

export const services = [...sources, resizeFor(sources)];
