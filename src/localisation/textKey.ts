import type { en } from './texts/en';
import type { th } from './texts/th';

type Paths<Table> = {
  [Name in keyof Table & string]: Table[Name] extends string ? Name : `${Name}.${Paths<Table[Name]>}`;
}[keyof Table & string];

type WithoutPluralSuffix<Path> = Path extends `${infer Key}_${'one' | 'other'}` ? Key : Path;

/** The dotted path of a text, for example "basket.message.itemsThresholdReached". */
export type TextKey = WithoutPluralSuffix<Paths<typeof en> | Paths<typeof th>>;

/** A value for each placeholder of a text. `count` also selects the plural form. */
export type TextValues = Record<string, string | number | null | undefined>;

// Declares all texts as one flat table. With nested tables, TypeScript would be slow, because it would search them at every
// call of `t`.
declare module 'i18next' {
  interface CustomTypeOptions {
    keySeparator: false;
    nsSeparator: false;
    strictKeyChecks: true;
    resources: { translation: Record<TextKey, string> };
  }
}
