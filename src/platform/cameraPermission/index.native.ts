import { Camera } from 'expo-camera';
import { guard } from '../guard';
import type { CameraPermission } from './types';

export const cameraPermission: CameraPermission = {
  check: () =>
    guard(
      'Reading the camera permission',
      null,
      async () => (await Camera.getCameraPermissionsAsync()).granted,
    ),
  request: () =>
    guard('Asking for the camera', null, async () => (await Camera.requestCameraPermissionsAsync()).granted),
};
