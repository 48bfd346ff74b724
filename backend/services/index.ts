import type { Service } from '../core/types';
import { auth } from './auth';
import { user } from './user';

export const services: Service[] = [auth, user];
