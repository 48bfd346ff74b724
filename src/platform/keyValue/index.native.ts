import AsyncStorage from '@react-native-async-storage/async-storage';
import { attempt, guard } from '../guard';
import type { KeyValue } from './types';

export const keyValue: KeyValue = {
  getItem: (key) => guard('Reading storage', null, () => AsyncStorage.getItem(key)),
  setItem: (key, value) => attempt('Writing storage', () => AsyncStorage.setItem(key, value)),
  removeItem: (key) => attempt('Removing from storage', () => AsyncStorage.removeItem(key)),
  getAllKeys: () => guard('Listing storage', null, () => AsyncStorage.getAllKeys()),
};
