import { Platform } from 'react-native';
import { device } from '@/platform/device';
import { UNCOVERED_PADDINGS_REFACTOR_FLAG } from './flags/flagKeys';
import { getDebugMenuToggle } from './flags/getFeatureToggle';

/** @public */
export { colors } from '@/design/tokens/colors';
/** @public */
export { fonts } from '@/design/tokens/fonts';
/** @public */
export { radius } from '@/design/tokens/radius';
/** @public */
export { spaces } from '@/design/tokens/spaces';
export * from './constants/dateFormats';
export * from './constants/layout';
export * from './constants/timing';
export * from './constants/values';

export const PRODUCT_NAME = device.appName;
export const PHONE_URL = Platform.OS === 'ios' ? 'telprompt:' : 'tel:';

export const uncoveredPaddingsRefactorFlag = () => getDebugMenuToggle(UNCOVERED_PADDINGS_REFACTOR_FLAG);
