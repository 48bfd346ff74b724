import { ERROR_DETAILS_FLAG } from '@/configuration/flags/flagKeys';
import { getDebugMenuToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { setFlashMessageDetailsAction, toggleFlashMessageDetailsAction } from '@/features/app/actions';
import { getDefaultMessageOptions } from './getDefaultMessageOptions';
import type { FlashMessageHandle, FlashMessageOptions, HideOptions } from './types';

/** Keeps what a host is showing, so that another one can go on with it. */
function createHost(host: FlashMessageHandle) {
  const showing = new Set<FlashMessageOptions>();
  return {
    showMessage(message: FlashMessageOptions) {
      if (message.autoHide === false) return host.showMessage(message);
      showing.add(message);
      host.showMessage({ ...message, onHide: () => showing.delete(message) && message.onHide?.() });
    },
    hideMessage(options?: HideOptions) {
      for (const message of showing) message.onHide?.();
      showing.clear();
      host.hideMessage(options);
    },
    /** The passing messages that are still to be read. */
    handOver() {
      const unfinished = [...showing];
      showing.clear();
      return unfinished;
    },
  };
}
type Host = ReturnType<typeof createHost>;

let appHost: Host | null = null;
let productSheetHost: FlashMessageHandle | null = null;
// A lasting message (no internet) can be raised before the first screen is there.
let waitingForHost: FlashMessageOptions | undefined;

/** The `ref` of the app-wide host. */
export function appFlashMessageRef(host: FlashMessageHandle | null) {
  appHost = host && createHost(host);
  if (!appHost || !waitingForHost) return;
  appHost.showMessage(waitingForHost);
  waitingForHost = undefined;
}

/** The `ref` of the host inside the product sheet, which would cover the app-wide one. */
export function productSheetFlashMessageRef(host: FlashMessageHandle | null) {
  productSheetHost = host;
  if (!host || !appHost) return;
  // The sheet comes back with its screen, also over what has just been said there.
  const unfinished = appHost.handOver();
  if (unfinished.length > 0) appHost.hideMessage();
  unfinished.forEach(present);
}

/** A sheet that was just hidden keeps its host until the next draw, and would take the message with it. */
const openSheetHost = () =>
  storeFacade.getState()?.product.current.productDetailsModal.visible ? productSheetHost : null;

/** The hosts inside open sheets and dialogs, the topmost last. */
const overlayHosts: Host[] = [];

function present(message: FlashMessageOptions) {
  // A lasting message would stand over the sheet's own controls, and is still there when the sheet has gone.
  const overlay = message.autoHide !== false && overlayHosts.at(-1);
  const host = overlay || (!message.notShowInPDPModal && openSheetHost()) || appHost;
  if (host) host.showMessage(message);
  else if (message.autoHide === false) waitingForHost = message;
}

/** The `ref` of a host inside a system modal, which covers all others. Its message outlives the modal. */
export function overlayFlashMessageRef(host: FlashMessageHandle) {
  const overlay = createHost(host);
  overlayHosts.push(overlay);
  return () => {
    overlayHosts.splice(overlayHosts.indexOf(overlay), 1);
    overlay.handOver().forEach(present);
  };
}

function showFlashMessageHandlingPDPBottomSheet(options: FlashMessageOptions) {
  present(getDefaultMessageOptions(options));
}

export { showFlashMessageHandlingPDPBottomSheet as showFlashMessage };

export function hideMessage(options: HideOptions = {}) {
  if (options.alsoLasting) waitingForHost = undefined;
  // A lasting message may have gone to the product sheet, where nothing else would take it down.
  for (const host of [appHost, ...overlayHosts, productSheetHost]) host?.hideMessage(options);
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
