import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import type { Session } from '@/features/auth/types';

dayjs.extend(utc);

export const hasExpired = (session: Session, aheadMs = 0) =>
  dayjs.utc(session.expiresIn).valueOf() < Date.now() + aheadMs;
