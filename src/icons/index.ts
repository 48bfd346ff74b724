import * as table from './table';

export type { IconProps } from './builders/types';
export * from './table';

/** All icons by name, for the tests. @public */
export const iconComponents = Object.freeze({ ...table });
