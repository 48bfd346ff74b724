import { cards } from './cards';

export const members = [cards];
