import { setUpTests } from 'react-native-reanimated';
import { storedValues } from '@/platform/keyValue/index.fake';

setUpTests();

jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, ...require('@gorhom/bottom-sheet/mock') }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

beforeEach(() => storedValues.clear());
