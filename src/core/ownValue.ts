/** Looks up a name that comes from outside: "constructor" or "__proto__" find nothing. */
export function ownValue<Table extends object>(table: Table, name: unknown): Table[keyof Table] | undefined {
  return typeof name === 'string' && Object.hasOwn(table, name) ? table[name as keyof Table] : undefined;
}
