import type { TrackingPermission } from './types';

/** Change the answer with `jest.mocked(trackingPermission.getStatus).mockResolvedValueOnce(…)`. */
export const trackingPermission: TrackingPermission = {
  getStatus: jest.fn(async () => 'authorized'),
  request: jest.fn(async () => 'authorized'),
};
