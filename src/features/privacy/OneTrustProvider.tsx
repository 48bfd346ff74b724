import type { PropsWithChildren } from 'react';
import { useLoadWhen } from '@/core/useLoadWhen';
import { initializePrivacySDKAction } from './actions';

/** The stored language is applied just after this mounts, so the SDK is started again when that changes it. */
export function OneTrustProvider({ children }: PropsWithChildren) {
  useLoadWhen(true, initializePrivacySDKAction);
  return children;
}
