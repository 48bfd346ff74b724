import type { Service } from '../../core/types';
import { campaigns } from './campaigns';
import { certificates } from './certificates';
import { loyaltyPictures } from './pictures';
import { points } from './points';
import { registrations } from './registrations';
import { taxDocuments } from './taxDocuments';

const parts: Service[] = [points, taxDocuments, campaigns, registrations, certificates, loyaltyPictures];

export const loyalty: Service = {
  routes: parts.flatMap((part) => part.routes ?? []),
  graphql: parts.flatMap((part) => part.graphql ?? []),
};
