import { linksByHand } from './byHand';
import type { Linking } from './types';

const { onURL, receive } = linksByHand();

/** Simulates that the customer opens a link while the app runs. */
export const receiveLink = receive;

export const linking: Linking = {
  canOpenURL: jest.fn(async () => true),
  openURL: jest.fn(async () => true),
  openSettings: jest.fn(async () => true),
  getInitialURL: jest.fn(async () => undefined),
  onURL,
};
