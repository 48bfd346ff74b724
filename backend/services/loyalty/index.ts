/*
 * Joins the loyalty services into a single `Service`, so that the rest of the backend can register
 * them as one.
 */
import type { Service } from '../../core/types';
import { rewardPictures } from './adverts';
import { campaigns } from './campaigns';
import { certificates } from './certificates';
import { codes } from './codes';
import { luckyDraws } from './luckyDraws';
import { loyaltyPictures } from './pictures';
import { points } from './points';
import { registrations } from './registrations';
import { taxDocuments } from './taxDocuments';
import { vouchers } from './vouchers';

const parts: Service[] = [
  points,
  taxDocuments,
  campaigns,
  registrations,
  certificates,
  codes,
  vouchers,
  luckyDraws,
  rewardPictures,
  loyaltyPictures,
];

/**
 * A part may offer just routes or just GraphQL, as `campaigns` does, so a missing list counts as
 * empty.
 */
export const loyalty: Service = {
  routes: parts.flatMap((part) => part.routes ?? []),
  graphql: parts.flatMap((part) => part.graphql ?? []),
};
