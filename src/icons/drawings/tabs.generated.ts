// Made by `npm run art` from sources 669ebdcdb9bb88df.
import type { Drawing } from '../builders/types';
import * as $feedback from './feedback.generated';
import * as $motifs from './motifs.generated';

/**
 * Reuses the outlined heart and fills it with the icon's colour.
 */
export const favourites: Drawing = () => ({frame:"0 0 24 24",shapes:[["drawing",{"--inside":"currentColor"},$feedback.heart]]});
/**
 * The motif is fitted into a box that leaves 2 units free on each side.
 */
export const shopping: Drawing = () => ({frame:"0 0 24 24",shapes:[["drawing",{x:2,y:2,width:20,height:20},$motifs.brandInitial]]});
