import type { Action } from '@reduxjs/toolkit';
import { useLanguage } from '@/localisation/locale';
import { useDispatchWhen } from './useDispatchWhen';

/**
 * Asks a service for a record of the store: when `condition` comes to hold, and while it does when one of `triggers`
 * changes or the language, in which the services write. What is held stays on show until the answer has come.
 */
export function useLoadWhen(condition: unknown, createAction: () => Action, triggers: unknown[] = []) {
  useDispatchWhen(condition, createAction, [useLanguage(), ...triggers]);
}
