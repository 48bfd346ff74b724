import { markup } from '../markup';

/**
 * The attributes of a button that sends `message` to the app. On the basket page, the fields of a message are next to its
 * `type`. For other pages, use `tells`, which puts the fields into `data`.
 */
export const tellsApp = (message: object) => markup`type="button" data-tell="${JSON.stringify(message)}"`;
/** The attributes of a button that sends a request to the web page's own server, such as a new quantity. */
export const asks = (wish: object) => markup`type="button" data-ask="${JSON.stringify(wish)}"`;
