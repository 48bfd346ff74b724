export { FlashList as StickyList } from '@/design/lists/FlashList';
