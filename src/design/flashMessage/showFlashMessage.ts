import { createRef } from 'react';
import { ERROR_DETAILS_FLAG } from '@/configuration/flags/flagKeys';
import { getDebugMenuToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { setFlashMessageDetailsAction, toggleFlashMessageDetailsAction } from '@/features/app/actions';
import { getDefaultMessageOptions } from './getDefaultMessageOptions';
import type { FlashMessageHandle, FlashMessageOptions, HideOptions } from './types';

/** For the host inside the product sheet, which would cover the app-wide one. */
export const pdpModalFlashMessageRef = createRef<FlashMessageHandle>();

let appHost: FlashMessageHandle | null = null;
// A lasting message (no internet) can be raised before the first screen is there.
let waitingForHost: FlashMessageOptions | undefined;

/** The `ref` of the app-wide host. */
export function appFlashMessageRef(host: FlashMessageHandle | null) {
  appHost = host;
  if (!host || !waitingForHost) return;
  host.showMessage(waitingForHost);
  waitingForHost = undefined;
}

/** A sheet that was just hidden keeps its host until the next draw, and would take the message with it. */
const openSheetHost = () =>
  storeFacade.getState()?.product.current.productDetailsModal.visible
    ? pdpModalFlashMessageRef.current
    : null;

/** The hosts inside open sheets and dialogs, the topmost last. */
const overlayHosts: FlashMessageHandle[] = [];

function present(message: FlashMessageOptions) {
  // A lasting message would stand over the sheet's own controls, and is still there when the sheet has gone.
  const overlay = message.autoHide !== false && overlayHosts.at(-1);
  const host = overlay || (!message.notShowInPDPModal && openSheetHost()) || appHost;
  if (host) host.showMessage(message);
  else if (message.autoHide === false) waitingForHost = message;
}

/** The `ref` of a host inside a system modal, which covers all others. Its message outlives the modal. */
export function overlayFlashMessageRef(host: FlashMessageHandle) {
  const showing = new Set<FlashMessageOptions>();
  const overlay: FlashMessageHandle = {
    showMessage(message) {
      showing.add(message);
      host.showMessage({ ...message, onHide: () => showing.delete(message) && message.onHide?.() });
    },
    hideMessage(options) {
      for (const message of showing) message.onHide?.();
      showing.clear();
      host.hideMessage(options);
    },
  };
  overlayHosts.push(overlay);
  return () => {
    overlayHosts.splice(overlayHosts.indexOf(overlay), 1);
    const unfinished = [...showing];
    showing.clear();
    unfinished.forEach(present);
  };
}

function showFlashMessageHandlingPDPBottomSheet(options: FlashMessageOptions) {
  present(getDefaultMessageOptions(options));
}

export { showFlashMessageHandlingPDPBottomSheet as showFlashMessage };

export function hideMessage(options: HideOptions = {}) {
  if (options.alsoLasting) waitingForHost = undefined;
  // A lasting message may have gone to the product sheet, where nothing else would take it down.
  for (const host of [appHost, ...overlayHosts, pdpModalFlashMessageRef.current]) host?.hideMessage(options);
}

type Details = Parameters<typeof setFlashMessageDetailsAction>[0];

/** A message whose technical details open on a tap, while the debug flag for that is on. */
export function showDetailedMessage({ details, ...options }: FlashMessageOptions & { details?: Details }) {
  if (getDebugMenuToggle(ERROR_DETAILS_FLAG)) {
    if (details) storeFacade.dispatch(setFlashMessageDetailsAction(details));
    options.onPress = () => storeFacade.dispatch(toggleFlashMessageDetailsAction(true));
  }
  showFlashMessageHandlingPDPBottomSheet(options);
}
