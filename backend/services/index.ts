import type { Service } from '../core/types';
import { auth } from './auth';
import { remoteConfig } from './remoteConfig';
import { switchboard } from './switchboard';
import { user } from './user';

export const services: Service[] = [switchboard, auth, remoteConfig, user];
