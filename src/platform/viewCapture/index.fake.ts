import type { CaptureView } from './types';

export const captureView = jest.fn<ReturnType<CaptureView>, Parameters<CaptureView>>(
  async () => 'cGljdHVyZQ==',
);
