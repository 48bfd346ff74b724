import { cameraPermission } from '@/platform/cameraPermission';

function answerOf(isGranted: boolean | null): boolean {
  if (isGranted === null) throw new Error('The permission service failed');
  return isGranted;
}

const permissions = {
  checkCameraPermission: () => cameraPermission.check().then(answerOf),
  requestCameraPermission: () => cameraPermission.request().then(answerOf),
};

/**
 * Returns the functions that check and request the permission to use the camera. Both functions return whether the app may use
 * the camera, and throw if the system gives no answer.
 */
export const usePermissions = () => permissions;
