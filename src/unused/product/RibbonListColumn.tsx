// Unused. Instead, product cards show their ribbons with `RibbonListRow`.
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import type { RibbonListRow } from '@/features/product/components/ribbons/Ribbon';

export const RibbonListColumn = ({ items }: ComponentProps<typeof RibbonListRow>) => <View>{items}</View>;
