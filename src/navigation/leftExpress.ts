import { storeFacade } from '@/core/storeFacade';
import type { RootState } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { AppMode } from '@/features/app/types';
import { switchAppMode } from '@/features/express/switchAppMode';
import { hasLeftExpress, noteLeftExpress, screenInFront } from './navigationRef';

const isExpress = () => selectIsExpressMode(storeFacade.getState() as RootState);

/**
 * Opens the page of a link, a push message or an in-app message in regular mode. If no page opens, express mode is restored.
 */
export async function openOutsideExpress(open: () => unknown) {
  if (!isExpress()) return open();
  noteLeftExpress(screenInFront()?.key);
  switchAppMode(AppMode.regular);
  await open();
  const hasOpened = !hasLeftExpress();
  if (hasOpened) return;
  noteLeftExpress();
  if (!isExpress()) switchAppMode(AppMode.express);
}
