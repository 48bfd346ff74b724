import { markup } from '../markup';

/**
 * The attributes of a button that sends a message to the app. The fields of the basket's messages are next to `type`, not in
 * `data` as on other pages.
 */
export const tellsApp = (message: object) => markup`type="button" data-tell="${JSON.stringify(message)}"`;
/** The attributes of a button that sends a request to the web page's own server, such as a new quantity. */
export const asks = (wish: object) => markup`type="button" data-ask="${JSON.stringify(wish)}"`;
