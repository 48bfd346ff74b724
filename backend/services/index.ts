import type { Service } from '../core/types';
import { analytics } from './analytics';
import { auth } from './auth';
import { customerDirectory } from './customerDirectory';
import { membership } from './membership';
import { remoteConfig } from './remoteConfig';
import { storefrontCustomers } from './storefrontCustomers';
import { storeLookups } from './stores';
import { switchboard } from './switchboard';
import { user } from './user';

export const services: Service[] = [
  analytics,
  switchboard,
  auth,
  remoteConfig,
  user,
  storeLookups,
  membership,
  customerDirectory,
  storefrontCustomers,
];
