/**
 * The type of a table with the same keys as `Table`, but any texts. Keys of plural forms are left out, because only English has
 * them.
 */
export type Shape<Table> = {
  [Name in keyof Table as Name extends `${string}_other` ? never : Name]: Table[Name] extends string
    ? string
    : Shape<Table[Name]>;
};
