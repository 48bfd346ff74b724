import type { TrackingPermission } from './types';

/** Allows tracking. In a test, change the status with `jest.mocked(trackingPermission.getStatus).mockResolvedValueOnce(…)`. */
export const trackingPermission: TrackingPermission = {
  getStatus: jest.fn(async () => 'authorized'),
  request: jest.fn(async () => 'authorized'),
};
