import {
  getTrackingPermissionsAsync,
  isAvailable,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { guard } from '../guard';
import type { TrackingPermission, TrackingStatus } from './types';

const STATUSES = { granted: 'authorized', denied: 'denied', undetermined: 'not-determined' } as const;

const statusOf = (ask: () => Promise<PermissionResponse>) =>
  guard<TrackingStatus>('Asking for the tracking permission', 'denied', async () =>
    isAvailable() ? STATUSES[(await ask()).status] : 'unavailable',
  );

export const trackingPermission: TrackingPermission = {
  getStatus: () => statusOf(getTrackingPermissionsAsync),
  request: () => statusOf(requestTrackingPermissionsAsync),
};
