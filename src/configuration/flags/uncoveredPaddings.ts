import { UNCOVERED_PADDINGS_REFACTOR_FLAG } from './flagKeys';
import { getDebugMenuToggle } from './getFeatureToggle';

export const uncoveredPaddingsRefactorFlag = () => getDebugMenuToggle(UNCOVERED_PADDINGS_REFACTOR_FLAG);
