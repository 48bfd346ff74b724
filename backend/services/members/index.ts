import { businessProfiles } from './businessProfiles';
import { cards } from './cards';
import { documents } from './documents';
import { files } from './files';
import { memberIds } from './memberIds';

export const members = [cards, memberIds, documents, files, businessProfiles];
