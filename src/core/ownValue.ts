/**
 * Returns the value of `name` in `table`. Use it for names from outside the app, because inherited names such as "constructor"
 * or "__proto__" return undefined.
 */
export function ownValue<Table extends object>(table: Table, name: unknown): Table[keyof Table] | undefined {
  return typeof name === 'string' && Object.hasOwn(table, name) ? table[name as keyof Table] : undefined;
}
