import { attempt, guard } from '../guard';
import type { CameraPermission } from './types';

export const cameraPermission: CameraPermission = {
  check: () =>
    guard('Reading the camera permission', null, async () => {
      const { state } = await navigator.permissions.query({ name: 'camera' });
      return state === 'granted';
    }),
  // Opens the camera for a moment, because only then a browser asks for permission.
  request: () =>
    attempt('Asking for the camera', async () => {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      for (const track of stream.getTracks()) track.stop();
    }),
};
