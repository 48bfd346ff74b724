import { ownValue } from '@/core/ownValue';
import { storeFacade } from '@/core/storeFacade';
import { getTranslatedLabel } from '@/localisation/locale';
import { type TextKey, translator } from '@/localisation/translator';
import { device } from '@/platform/device';
import { push } from '@/platform/push';
import { createAppErrorAction, resetAppErrorAction } from './actions';
import { selectAppError } from './selectors';
import { ErrorType } from './types';

function isShowing(type: ErrorType) {
  const state = storeFacade.getState();
  return state !== undefined && selectAppError(state)?.errorType === type;
}

function lift(type: ErrorType) {
  if (isShowing(type)) storeFacade.dispatch(resetAppErrorAction());
}

const textOrNothing = (value: unknown) => (typeof value === 'string' ? value : undefined);

/**
 * Shows the maintenance screen if `notice` is active, and hides the screen otherwise. Somebody types the notice by hand, so it
 * may be invalid. An invalid notice counts as inactive.
 */
export function checkForMaintenance(notice: unknown) {
  const field = (name: string): unknown => ownValue(Object(notice), name);
  if (field('active') !== true) return lift(ErrorType.maintenance);

  const label = (name: 'heading' | 'text' | 'cta', fallback: TextKey) =>
    getTranslatedLabel(textOrNothing(field(`${name}Th`)), textOrNothing(field(`${name}En`)), fallback);

  storeFacade.dispatch(
    createAppErrorAction({
      title: label('heading', 'maintenance.label.weAreVerySorry'),
      message: label('text', 'maintenance.label.infoText'),
      errorType: ErrorType.maintenance,
      buttonTitle: label('cta', 'maintenance.button.notifyMe'),
    }),
  );
}

/**
 * Whether `version` is higher than `than`. A missing part counts as 0. Returns false if a part is not a number, because a
 * typing error must not lock customers out.
 */
function isHigherVersion(version: string, than: string) {
  const [left, right] = [version.split('.'), than.split('.')];
  for (let index = 0; index < left.length; index++) {
    const difference = Number.parseInt(left[index] ?? '0', 10) - Number.parseInt(right[index] ?? '0', 10);
    if (difference !== 0) return difference > 0;
  }
  return false;
}

export function checkForForceUpdate(minimumVersion: string) {
  push.addTrigger('current_app_version', minimumVersion);
  if (isShowing(ErrorType.maintenance)) return;
  if (!isHigherVersion(minimumVersion, device.appVersion)) return lift(ErrorType.updateRequired);

  storeFacade.dispatch(
    createAppErrorAction({
      title: translator.t('global.message.updateRequired'),
      message: translator.t('global.message.downloadNewVersion'),
      errorType: ErrorType.updateRequired,
      buttonTitle: translator.t('global.button.updateApp'),
    }),
  );
}
