import { guard } from '../guard';
import type { CaptureView } from './types';

export const captureView: CaptureView = (view, { result }) =>
  guard('Capturing a view', null, async () => {
    // `html2canvas` is large and rarely needed, so it loads on demand.
    const { default: html2canvas } = await import('html2canvas');
    const canvas = await html2canvas(view as unknown as HTMLElement, { useCORS: true, logging: false });
    const uri = canvas.toDataURL('image/png');
    return result === 'base64' ? uri.slice(uri.indexOf(',') + 1) : uri;
  });
