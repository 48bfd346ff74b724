import { FlashList as Plain } from '@shopify/flash-list';
import { withRows } from './Rows';

export const FlashList = withRows(Plain);
