import type {
  FlexiPageStructureModel,
  FlexiPageStructureWithTitleModel,
} from '@/clients/library/pageStructure/contracts';

/** The older page call gives the bare list. */
export type PageStructure = FlexiPageStructureWithTitleModel | FlexiPageStructureModel[];

export const isFlexiPageWithTitle = (page: PageStructure): page is FlexiPageStructureWithTitleModel =>
  'title' in page;

export const getPageComponents = (page: PageStructure) =>
  isFlexiPageWithTitle(page) ? page.components : page;

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** The fresh page, made of the held one's sections where they are the same, so that those are not drawn again. */
export function keepUnchanged(held: PageStructure, fresh: PageStructure): PageStructure {
  if (isSame(held, fresh)) return held;
  const before = getPageComponents(held);
  const components = getPageComponents(fresh).map((section, index) =>
    isSame(before[index], section) ? (before[index] ?? section) : section,
  );
  return isFlexiPageWithTitle(fresh) ? { ...fresh, components } : components;
}
