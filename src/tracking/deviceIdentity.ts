import { device } from '@/platform/device';
import { trackingPermission } from '@/platform/trackingPermission';
import { segmentClient } from './segmentClient';

export async function allowAppToTrackIDFA() {
  const status = await trackingPermission.getStatus();
  return status === 'authorized' || status === 'unavailable';
}

let runId: string | undefined;

/**
 * Returns a random id, which is sent instead of the device's id while tracking is not permitted. The random id is never stored,
 * so each start of the app creates a new one.
 */
export function getFakeDeviceIDForTrackingPurpose() {
  runId ??= device.randomUUID();
  return runId;
}

export const getClientDeviceId = () => segmentClient.getContextDeviceId() || device.getUniqueId();
