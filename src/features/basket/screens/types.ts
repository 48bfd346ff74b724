import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';

export type BasketScreenProps = ScreenProps<typeof Routes.BasketMain>;
