import { cameraPermission } from '@/platform/cameraPermission';

function answerOf(isGranted: boolean | null): boolean {
  if (isGranted === null) throw new Error('The permission service failed');
  return isGranted;
}

const permissions = {
  checkCameraPermission: () => cameraPermission.check().then(answerOf),
  requestCameraPermission: () => cameraPermission.request().then(answerOf),
};

/** Both functions return whether the app may use the camera. They throw if the system gives no answer. */
export const usePermissions = () => permissions;
