import { attempt, guard } from '../guard';
import type { KeyValue } from './types';

export const keyValue: KeyValue = {
  getItem: (key) => guard('Reading storage', null, () => localStorage.getItem(key)),
  setItem: (key, value) => attempt('Writing storage', () => localStorage.setItem(key, value)),
  removeItem: (key) => attempt('Removing from storage', () => localStorage.removeItem(key)),
  getAllKeys: () => guard('Listing storage', null, () => Object.keys(localStorage)),
};
