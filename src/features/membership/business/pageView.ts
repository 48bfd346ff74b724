import type { Business } from '../types';

/** The record as analytics may see it. */
export const reportedDetails = ({ accessToken: _, ...business }: Business) => ({
  ...business,
  contactName: 'none',
  phoneNumber: 'none',
});
