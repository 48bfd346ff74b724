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
