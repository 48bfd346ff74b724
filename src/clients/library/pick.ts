/** Copies the listed fields. Fields that are undefined in the source are left out. */
export function pick<Source, Field extends keyof Source>(source: Source, fields: readonly Field[]) {
  const picked = {} as Pick<Source, Field>;
  for (const field of fields) if (source[field] !== undefined) picked[field] = source[field];
  return picked;
}
