import type { Business } from '../types';

/** The business record for analytics, without the token, the name and the phone number. */
export const reportedDetails = ({ accessToken: _, ...business }: Business) => ({
  ...business,
  contactName: 'none',
  phoneNumber: 'none',
});
