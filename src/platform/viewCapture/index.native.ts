import { captureRef } from 'react-native-view-shot';
import { guard } from '../guard';
import type { CaptureView } from './types';

export const captureView: CaptureView = (view, settings) =>
  guard('Capturing a view', null, () => captureRef(view, settings));
