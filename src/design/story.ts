import type { ComponentType } from 'react';
import { currentLanguage } from '@/localisation/translator';

/** One state of a component. A `<Component>.stories.tsx` file exports a list of them as `stories`. */
export type Story = {
  name: string;
  /** A component, so it may use hooks. */
  render: ComponentType;
  /** Gets the whole screen, without margins: for sheets, dialogs, headers and messages. */
  fullScreen?: boolean;
  /** Test identifiers, or texts, of what is tapped, focused or held down before the picture is taken. */
  tap?: string;
  focus?: string;
  press?: string;
};

/** Sample content in the language that the gallery shows. */
export const inLanguage = (english: string, thai: string) => (currentLanguage() === 'th' ? thai : english);
