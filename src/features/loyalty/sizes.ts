import { Dimensions } from 'react-native';
import { spaces } from '@/design/tokens/spaces';

// Uses the size of the window, because in the browser `screen` is the whole monitor.
const { width, height } = Dimensions.get('window');

export const MAX_HEIGHT_FOR_CARD_LIST = height / 2;
export const PDP_CARD_WIDTH = width - spaces.tds_global_space_40;
export const PROGRESS_VIEW_WIDTH = width - spaces.tds_global_space_32;

export const CAMPAIGN_MEGA_LANDING_PROGRESS_BAR_CONFIG = {
  progressBarWidth: PROGRESS_VIEW_WIDTH,
  progressBarIconDimensionRegular: 32,
  progressBarIconDimensionHighlighted: 44,
};
