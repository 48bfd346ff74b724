import { markup } from '../markup';

/** The fields of this page's messages stand beside their type. */
export const tellsApp = (message: object) => markup`type="button" data-tell="${JSON.stringify(message)}"`;
/** The attribute of a button whose wish the site itself answers. */
export const asks = (wish: object) => markup`type="button" data-ask="${JSON.stringify(wish)}"`;
