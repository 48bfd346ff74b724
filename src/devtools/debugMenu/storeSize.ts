import { storeFacade } from '@/core/storeFacade';

type Entry = { name: string; size: number; depth: number };

const KILOBYTE = 1024;
const NUMBER_SIZE = 8;
const BOOLEAN_SIZE = 4;

const getStringSize = (text: string) => new TextEncoder().encode(text).length;
const jsonSize = (value: unknown) => getStringSize(JSON.stringify(value) ?? '');
const formatSizeInKB = (bytes: number) => `${(bytes / KILOBYTE).toFixed(2)} KB`;

export const storeSizeInMB = () => jsonSize(storeFacade.getState()) / KILOBYTE ** 2;

/**
 * Returns the size of a value, and adds the sizes of the value and its members to `entries`. Members deeper than `limit` get no
 * entry.
 */
function calculateSize(value: unknown, name: string, depth: number, limit: number, entries: Entry[]): number {
  const entered = (size: number) => {
    entries.push({ name, size, depth });
    return size;
  };
  if (depth >= limit) return entered(jsonSize(value));
  if (typeof value === 'string') return entered(getStringSize(value));
  if (typeof value === 'number') return entered(NUMBER_SIZE);
  if (typeof value === 'boolean') return entered(BOOLEAN_SIZE);
  if (typeof value !== 'object' || value === null) return 0;

  let size = 0;
  for (const [key, member] of Object.entries(value)) {
    const path = Array.isArray(value) ? `${name}[${key}]` : `${name}.${key}`;
    size += calculateSize(member, path, depth + 1, limit, entries);
  }
  return entered(size);
}

/** Reports which parts of the data are largest. The report contains names and sizes, but no values. */
export function analyzeJsonSize(data: object, depthLimit = Number.POSITIVE_INFINITY): string {
  const entries: Entry[] = [];
  const topLevel = Object.entries(data)
    .map(([name, value]) => ({ name, depth: 0, size: calculateSize(value, name, 0, depthLimit, entries) }))
    .sort((one, other) => other.size - one.size);
  const line = ({ name, size, depth }: Entry) => `${'  '.repeat(depth)}${name}: ${formatSizeInKB(size)}`;

  return [
    `Total JSON size: ${formatSizeInKB(jsonSize(data))}`,
    '',
    'Top-Level Property sizes (sorted by size):',
    ...topLevel.map(line),
    '',
    'Detailed breakdown:',
    ...entries.map(line),
    '',
  ].join('\n');
}
