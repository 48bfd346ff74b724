import { attempt, guard } from '../guard';
import type { CameraPermission } from './types';

export const cameraPermission: CameraPermission = {
  check: () =>
    guard('Reading the camera permission', null, async () => {
      const { state } = await navigator.permissions.query({ name: 'camera' });
      return state === 'granted';
    }),
  // A browser asks for permission only when the camera is opened, so this opens the camera for a moment.
  request: () =>
    attempt('Asking for the camera', async () => {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      for (const track of stream.getTracks()) track.stop();
    }),
};
