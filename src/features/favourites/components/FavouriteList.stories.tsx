import type { Story } from '@/design/story';
import { dialog } from '@/platform/dialog';
import type { FavouriteListLite } from '../types';
import { FavouriteList } from './FavouriteList';

const lists = [
  'Friday meat and noodles',
  'Mon + Wed Vegetables',
  'Stuff that I sometimes need for parties and catering services',
].map((name, index) => ({ id: String(index + 1), name, shoppingListItems: [] }));

const Sample = ({ list }: { list: FavouriteListLite[] }) => (
  <FavouriteList
    list={list}
    onItemPress={() => dialog.alert('List item tapped!')}
    onCreateListPress={() => dialog.alert('Create list tapped!')}
  />
);

export const stories: Story[] = [
  { name: 'default', fullScreen: true, render: () => <Sample list={lists} /> },
  { name: 'empty list', fullScreen: true, render: () => <Sample list={[]} /> },
];
