/** The names of a table, with any text in place of its own. Plural forms are English only. */
export type Shape<Table> = {
  [Name in keyof Table as Name extends `${string}_other` ? never : Name]: Table[Name] extends string
    ? string
    : Shape<Table[Name]>;
};
