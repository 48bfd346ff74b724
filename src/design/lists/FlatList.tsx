import { FlatList as PlainFlatList, SectionList as PlainSectionList } from 'react-native';
import { withRows } from './Rows';

export const FlatList = withRows(PlainFlatList);
export type FlatList<Item> = PlainFlatList<Item>;

export const SectionList = withRows(PlainSectionList);
export type SectionList<Item, Section> = PlainSectionList<Item, Section>;
