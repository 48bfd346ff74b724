export { FlashList as StickyList } from '@shopify/flash-list';
