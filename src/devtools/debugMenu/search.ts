/** Blanks and underscores stand for each other, and case does not count. */
export function isFlagFound(name: string, searchText: string) {
  const [flag, wanted] = [name.toLowerCase(), searchText.toLowerCase().trim()];
  return flag.replaceAll('_', ' ').includes(wanted) || flag.includes(wanted.replaceAll(' ', '_'));
}

/** Case does not count, and the name's first underscore is read as a blank. */
export const isEventFound = (name: string | undefined, searchText: string) =>
  name === searchText || (name ?? '').toLowerCase().replace('_', ' ').includes(searchText.toLowerCase());
