import * as table from './table';

export type { IconProps } from './builders/types';
export * from './table';

/** All of them by name, for the contact sheets and the tests. @public */
export const iconComponents = Object.freeze({ ...table });
