import type { ComponentType } from 'react';
import { currentLanguage } from '@/localisation/translator';

/** One state of a component. A `<Component>.stories.tsx` file exports a list of them as `stories`. */
export type Story = {
  name: string;
  /** A component, so it may use hooks. */
  render: ComponentType;
  /** Gets the whole screen, without margins: for sheets, dialogs, headers and messages. */
  fullScreen?: boolean;
  /** The feature flags that are on; all others are off. */
  flags?: readonly string[];
  /** Test identifiers, or texts, of what is tapped, focused or held down before the picture is taken. */
  tap?: string;
  focus?: string;
  press?: string;
  /** How long the picture waits, for what settles late. */
  waitMs?: number;
};

/** Sample content in the language that the gallery shows. */
export const inLanguage = (english: string, thai: string) => (currentLanguage() === 'th' ? thai : english);

/** A handler that a component asks for and a story has no use for. */
export const noEffect = () => {};

let leave: (() => void) | undefined;

/** For the buttons of a dialog, which covers the catalogue's own way back. */
export const leaveStory = () => leave?.();

export function onLeaveStory(listener: () => void) {
  leave = listener;
  return () => {
    leave = undefined;
  };
}
