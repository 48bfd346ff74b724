import { noEffect } from '@/design/story';
import { placeholderPicture } from './placeholder';

const look = {
  backgroundColour: 'lightblue',
  chip: 'Chip',
  promoLogoUrl: placeholderPicture(32, 32),
  image: placeholderPicture(140, 88),
};

export const GRID_BANNER_PROPS_MOCK = {
  ...look,
  header: 'Grid banner header',
  subtitle: 'Grid banner subtitle',
  isDarkText: true,
  onPress: noEffect,
};

export const HOTDEALS_LIST_MOCK = [true, false, true, false].map((isDarkText) => ({
  ...look,
  name: 'Hot deal name',
  header: 'Hot deal header',
  subtitle: 'Hot deal subtitle',
  imageFormat: { thumbnail: '' },
  promoLogoUrlFormat: { thumbnail: '' },
  isDarkText,
  target: { collectionId: '123', collectionName: 'Collection name', targetType: 'COLLECTION' },
}));
