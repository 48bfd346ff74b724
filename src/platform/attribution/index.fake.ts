import { attributionInAddress } from './inAddress';
import type { Attribution } from './types';

const inAddress = attributionInAddress(() => 'http://localhost:8081');

/** As if the customer had pressed a link such as "https://links.example/?deep_link_value=basket". */
export const openAttributionLink = inAddress.openLink;

export const attribution: Attribution = {
  ...inAddress.attribution,
  start: jest.fn(),
  generateInviteLink: jest.fn(inAddress.attribution.generateInviteLink),
};
