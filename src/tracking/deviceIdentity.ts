import { device } from '@/platform/device';
import { trackingPermission } from '@/platform/trackingPermission';
import { segmentClient } from './segmentClient';

export async function allowAppToTrackIDFA() {
  const status = await trackingPermission.getStatus();
  return status === 'authorized' || status === 'unavailable';
}

let runId: string | undefined;

/** Stands for the device while tracking is not permitted. It is never stored: each run has another. */
export function getFakeDeviceIDForTrackingPurpose() {
  runId ??= device.randomUUID();
  return runId;
}

export const getClientDeviceId = () => segmentClient.getContextDeviceId() || device.getUniqueId();
