import { modalsOnScreen } from '@/design/components/SystemModal';
import { takeUnseen } from './ModalOfIOS';

jest.mock('react-native/Libraries/Modal/Modal', () => jest.requireActual('@test/ModalOfIOS'));

beforeEach(() => {
  takeUnseen();
  modalsOnScreen.clear();
});

afterEach(() => {
  const unseen = takeUnseen();
  if (unseen.length) throw new Error(`iOS does not show these modals:\n${unseen.join('\n')}`);
});
