import { createHash } from 'node:crypto';

/** Stamps a generated file with its sources, whatever line ends the checkout gave them. */
export const sourceHash = (...sources: string[]) =>
  createHash('sha256').update(sources.join('\0').replaceAll('\r\n', '\n')).digest('hex').slice(0, 16);
