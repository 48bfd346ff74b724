const WIDEST_PHONE = 600;

/**
 * In a wide window the page shows itself again in a phone-sized frame, so that the app measures a phone's
 * window. Tells whether it did: the app then runs in the frame, not here.
 */
export function showInPhoneFrame(): boolean {
  if (window.top !== window || innerWidth <= WIDEST_PHONE) return false;
  const frame = Object.assign(document.createElement('iframe'), {
    src: location.href,
    title: document.title,
    className: 'phone',
    allow: 'camera; clipboard-write; geolocation',
  });
  document.body.className = 'desk';
  document.body.replaceChildren(frame);
  return true;
}
