import type { FlexiPageStructureModel, FlexiPageStructureWithTitleModel } from './contracts';

/** The older page call gives the bare list. */
export type PageStructure = FlexiPageStructureWithTitleModel | FlexiPageStructureModel[];

export const getPageComponents = (page: PageStructure) => (Array.isArray(page) ? page : page.components);
