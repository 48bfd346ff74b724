import type { Dialog } from './types';

export const dialog: Dialog = { alert: jest.fn() };
