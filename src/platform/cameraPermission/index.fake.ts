import type { CameraPermission } from './types';

export const cameraPermission = {
  check: jest.fn(async () => false),
  request: jest.fn(async () => true),
} satisfies CameraPermission;
