import { createHash } from 'node:crypto';

/** Returns the hash of a generated file's sources. It ignores line endings, because they differ between checkouts. */
export const sourceHash = (...sources: string[]) =>
  createHash('sha256').update(sources.join('\0').replaceAll('\r\n', '\n')).digest('hex').slice(0, 16);
