import type { Service } from '../core/types';
import { auth } from './auth';
import { remoteConfig } from './remoteConfig';
import { user } from './user';

export const services: Service[] = [auth, remoteConfig, user];
