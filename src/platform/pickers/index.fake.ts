import type { Pickers } from './types';

/** Simulates a customer who chooses no file. In a test, change this with `mockResolvedValueOnce`. */
export const pickers = jest.mocked<Pickers>({
  takePhoto: jest.fn(async () => null),
  pickPhoto: jest.fn(async () => null),
  pickPdf: jest.fn(async () => null),
  takeLostPhoto: jest.fn(async () => null),
});
