import type { ReactNode } from 'react';

export type EntryPointButtonData = {
  id: string;
  title: string;
  /** Drawn only when the button stands alone. */
  subtitle?: string;
  Icon: ReactNode;
  onPress: () => void;
  /** The whole panel waits for it. */
  loading?: boolean;
};

export const ENTRY_POINTS_PANEL_HEIGHT = 36;
export const ENTRY_POINTS_PANEL_ABSOLUTE_TOP = -18;
export const ENTRY_BUTTON_ICON_SIZE = 24;
