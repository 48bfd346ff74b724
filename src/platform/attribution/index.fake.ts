import { attributionInAddress } from './inAddress';
import type { Attribution } from './types';

const inAddress = attributionInAddress(() => 'http://localhost:8081');

/** Simulates that the customer opens a link, such as "https://links.example/?deep_link_value=basket". */
export const openAttributionLink = inAddress.openLink;

export const attribution: Attribution = {
  ...inAddress.attribution,
  start: jest.fn(),
  generateInviteLink: jest.fn(inAddress.attribution.generateInviteLink),
};
