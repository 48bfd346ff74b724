import type { Service } from '../core/types';
import { analytics } from './analytics';
import { auth } from './auth';
import { remoteConfig } from './remoteConfig';
import { switchboard } from './switchboard';
import { user } from './user';

export const services: Service[] = [analytics, switchboard, auth, remoteConfig, user];
