import { storeFacade } from '@/core/storeFacade';
import type { RootState } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { AppMode } from '@/features/app/types';
import { switchAppMode } from '@/features/express/switchAppMode';
import { screenInFront } from './navigationRef';

/** The screen over which a link has left the express mode, to have it again when it is back in front. */
let expressScreen: string | undefined;

export const hasLeftExpress = (screen = screenInFront()?.key) => Boolean(screen) && screen === expressScreen;

export function forgetLeftExpress() {
  expressScreen = undefined;
}

const isExpress = () => selectIsExpressMode(storeFacade.getState() as RootState);

/** What a link, a push or a message opens is shown in the regular mode, whichever way it comes. */
export async function openOutsideExpress(open: () => unknown) {
  if (!isExpress()) return open();
  expressScreen = screenInFront()?.key;
  switchAppMode(AppMode.regular);
  await open();
  const hasOpened = !hasLeftExpress();
  if (hasOpened) return;
  forgetLeftExpress();
  if (!isExpress()) switchAppMode(AppMode.express);
}
