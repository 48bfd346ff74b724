import type { CameraPermission } from './types';

export const cameraPermission = {
  check: jest.fn(async (): Promise<boolean | null> => false),
  request: jest.fn(async (): Promise<boolean | null> => true),
} satisfies CameraPermission;
