import type { Pickers } from './types';

/** Nothing is chosen until a test says so with `mockResolvedValueOnce`. */
export const pickers = jest.mocked<Pickers>({
  takePhoto: jest.fn(async () => null),
  pickPhoto: jest.fn(async () => null),
  pickPdf: jest.fn(async () => null),
  takeLostPhoto: jest.fn(async () => null),
});
