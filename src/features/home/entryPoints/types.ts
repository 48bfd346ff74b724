import type { ReactNode } from 'react';

export type EntryPointButtonData = {
  id: string;
  title: string;
  /** Rendered only if this is the only button. */
  subtitle?: string;
  Icon: ReactNode;
  onPress: () => void;
  /** If true, the whole panel shows a loading indicator. */
  loading?: boolean;
};

export const ENTRY_POINTS_PANEL_HEIGHT = 36;
export const ENTRY_POINTS_PANEL_ABSOLUTE_TOP = -18;
export const ENTRY_BUTTON_ICON_SIZE = 24;
