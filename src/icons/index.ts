import { ownValue } from '@/core/ownValue';
import type { IconComponent } from './builders/types';
import * as table from './table';

export type { IconComponent, IconProps } from './builders/types';
export * from './table';

export const iconComponents = Object.freeze({ ...table });

export type IconName = keyof typeof iconComponents;

/** The icon of a name that is held in data; nothing for a name that the index lacks. */
export const findIcon = (name: unknown) => ownValue(iconComponents, name) as IconComponent | undefined;
