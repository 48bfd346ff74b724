import { storeFacade } from '@/core/storeFacade';
import type { RootState } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { AppMode } from '@/features/app/types';
import { switchAppMode } from '@/features/express/switchAppMode';
import { hasLeftExpress, noteLeftExpress, screenInFront } from './navigationRef';

const isExpress = () => selectIsExpressMode(storeFacade.getState() as RootState);

/**
 * Calls `open` for a link, a push message or an in-app message. In express mode, switches to regular mode first. If `open`
 * opens no page, switches back to express mode.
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
