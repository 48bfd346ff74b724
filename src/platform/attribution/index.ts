import { attributionInAddress } from './inAddress';

/** The URL with which the page was opened. `location` may already contain another URL, because the navigator changes it. */
const launchAddress = () => performance.getEntriesByType('navigation')[0]?.name ?? location.href;

export const { attribution } = attributionInAddress(launchAddress);
