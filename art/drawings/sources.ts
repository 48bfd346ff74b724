import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { sourceHash } from '../lib/hash';
import { groupFolder, MOTIFS, readDrawing, referencesIn } from '../lib/motifs';
import { inRepo, svgNames } from '../lib/paths';

export type Source = { name: string; svg: string };

const iconGroups = () =>
  readdirSync(inRepo('art/icons'), { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name);

export const drawingGroups = () => [MOTIFS, ...iconGroups()];

export const generatedFile = (group: string) => inRepo('src/icons/drawings', `${group}.generated.ts`);

/**
 * Returns the motifs (drawings that others reuse) that icons contain. Motifs that only pictures contain are not needed in the
 * app's code.
 */
function usedMotifs(): string[] {
  const used = new Set<string>();
  const visit = (svg: string) => {
    for (const reference of referencesIn(svg)) {
      if (reference.group !== MOTIFS || used.has(reference.name)) continue;
      used.add(reference.name);
      visit(readDrawing(reference));
    }
  };
  for (const { svg } of iconGroups().flatMap(sourcesOf)) visit(svg);
  return [...used].sort();
}

export function sourcesOf(group: string): Source[] {
  const names = group === MOTIFS ? usedMotifs() : svgNames(groupFolder(group));
  return names.map((name) => ({ name, svg: readDrawing({ group, name }) }));
}

export const stampOf = (sources: Source[]) =>
  `// Made by \`npm run art\` from sources ${sourceHash(...sources.flatMap(({ name, svg }) => [name, svg]))}.`;

export function isStale(group: string): boolean {
  const file = generatedFile(group);
  return !existsSync(file) || !readFileSync(file, 'utf8').startsWith(stampOf(sourcesOf(group)));
}
