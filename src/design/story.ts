import type { ComponentType } from 'react';
import { currentLanguage } from '@/localisation/translator';

/**
 * One state of a component, for the component gallery. A `<Component>.stories.tsx` file exports a list of such states as
 * `stories`.
 */
export type Story = {
  name: string;
  /** The story's content. It is a component, so it may use hooks. */
  render: ComponentType;
  /** Shows the story on the whole screen, without margins. Use it for sheets, dialogs, headers and messages. */
  fullScreen?: boolean;
  /** The feature flags that are on; all others are off. */
  flags?: readonly string[];
  /**
   * `tap`, `focus` and `press` each name an element by its test identifier or its text. Before the screenshot, the element is
   * tapped, focused or held down.
   */
  tap?: string;
  focus?: string;
  press?: string;
  /** How many milliseconds to wait before the screenshot. Use it for components that finish rendering late. */
  waitMs?: number;
};

/** Returns the sample text in the language of the gallery. */
export const inLanguage = (english: string, thai: string) => (currentLanguage() === 'th' ? thai : english);

/** An empty handler, for a component that requires one. */
export const noEffect = () => {};

let leave: (() => void) | undefined;

/** Closes the story. Use it for the buttons of a dialog, because the dialog covers the gallery's own back button. */
export const leaveStory = () => leave?.();

export function onLeaveStory(listener: () => void) {
  leave = listener;
  return () => {
    leave = undefined;
  };
}
