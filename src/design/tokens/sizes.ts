import { radius } from './radius';

export const Size = { Small: 'Small', Medium: 'Medium', Large: 'Large' } as const;
export type Size = keyof typeof Size;

export const ButtonSize: Record<Size, number> = { Small: 32, Medium: 40, Large: 48 };
export const IconSize: Record<Size, number> = { Small: 16, Medium: 17.5, Large: 24 };
export const ButtonBorderRadius: Record<Size, number> = {
  Small: radius.tds_global_radius_16,
  Medium: radius.tds_global_radius_20,
  Large: radius.tds_global_radius_24,
};
