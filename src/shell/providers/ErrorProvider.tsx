import type { PropsWithChildren } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { selectAppError } from '@/features/app/selectors';
import { AppErrorScreen } from '../errorScreen/AppErrorScreen';

/** Shows the app error in place of everything inside, which mounts afresh when the error is cleared. */
export function ErrorProvider({ children }: PropsWithChildren) {
  const error = useAppSelector(selectAppError);
  return error ? <AppErrorScreen key={error.errorType} error={error} /> : children;
}
