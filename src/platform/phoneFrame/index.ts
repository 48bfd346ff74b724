const WIDEST_PHONE = 600;

/**
 * In a wide window, loads the page again in a frame of a phone's size, so that the app has the layout of a phone. Returns true
 * if the app now runs in the frame. In that case, do not start the app in this window.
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
