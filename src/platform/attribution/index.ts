import { attributionInAddress } from './inAddress';

/** The navigator rewrites `location`; this still has the address with which the page was opened. */
const launchAddress = () => performance.getEntriesByType('navigation')[0]?.name ?? location.href;

export const { attribution } = attributionInAddress(launchAddress);
