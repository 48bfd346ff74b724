import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** Returns the absolute path of a file or folder in the repository. */
export const inRepo = (...parts: string[]) => path.resolve(__dirname, '../..', ...parts);

/** Returns the names of the drawings in a folder, without `.svg`. */
export const svgNames = (folder: string) =>
  readdirSync(folder)
    .filter((file) => file.endsWith('.svg'))
    .map((file) => path.basename(file, '.svg'))
    .sort();

export function writeIfChanged(file: string, content: string | Uint8Array): boolean {
  if (existsSync(file) && readFileSync(file).equals(Buffer.from(content))) return false;
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, content);
  return true;
}
