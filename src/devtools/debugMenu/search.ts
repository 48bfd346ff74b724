/** Whether a flag's name contains the search text. Ignores case, and treats spaces and underscores as the same. */
export function isFlagFound(name: string, searchText: string) {
  const [flag, wanted] = [name.toLowerCase(), searchText.toLowerCase().trim()];
  return flag.replaceAll('_', ' ').includes(wanted) || flag.includes(wanted.replaceAll(' ', '_'));
}

/** Whether an event's name contains the search text. Ignores case, and treats the first underscore of the name as a space. */
export const isEventFound = (name: string | undefined, searchText: string) =>
  name === searchText || (name ?? '').toLowerCase().replace('_', ' ').includes(searchText.toLowerCase());
