import { cameraPermission } from '@/platform/cameraPermission';

function answerOf(isGranted: boolean | null): boolean {
  if (isGranted === null) throw new Error('The permission service failed');
  return isGranted;
}

const permissions = {
  checkCameraPermission: () => cameraPermission.check().then(answerOf),
  requestCameraPermission: () => cameraPermission.request().then(answerOf),
};

/** Both calls tell whether the camera may be used, and fail when the system cannot say. */
export const usePermissions = () => permissions;
