import { shallowEqual } from 'react-redux';
import type {
  FlexiPageStructureModel,
  FlexiPageStructureWithTitleModel,
} from '@/clients/library/pageStructure/contracts';
import { withUnchanged } from '@/core/withUnchanged';

/** A page, or only the array of its sections, because an older request returns no title. */
export type PageStructure = FlexiPageStructureWithTitleModel | FlexiPageStructureModel[];

export const isFlexiPageWithTitle = (page: PageStructure): page is FlexiPageStructureWithTitleModel =>
  'title' in page;

export const getPageComponents = (page: PageStructure) =>
  isFlexiPageWithTitle(page) ? page.components : page;

/** Returns the new page, but reuses the objects of unchanged sections, so that these are not rendered again. */
export function keepUnchanged(held: PageStructure, fresh: PageStructure): PageStructure {
  const before = getPageComponents(held);
  const sections = withUnchanged(
    getPageComponents(fresh),
    before,
    ({ component, id }) => `${component}${id}`,
  );
  const components = shallowEqual(sections, before) ? before : sections;
  if (!isFlexiPageWithTitle(fresh)) return components;
  const page = { ...fresh, components };
  return shallowEqual(page, held) ? held : page;
}
