import { CloseIcon } from '@/icons';
import { inLanguage, type Story } from '../story';
import type { InputProps } from './Input';
import { KeyboardBar } from './KeyboardInputAccessoryView';
import { SampleInput } from './SampleInput';

const Sample = (props: Partial<InputProps>) => (
  <SampleInput inputId="shop" placeholder={inLanguage('Shop name', 'ชื่อร้านค้า')} {...props} />
);
const Filled = (props: Partial<InputProps>) => (
  <Sample value={inLanguage("Granny Pui's Kitchen", 'ก๋วยเตี๋ยวป้าปุ้ย น้ำใส')} {...props} />
);

export const stories: Story[] = [
  { name: 'empty', render: Sample },
  { name: 'filled', render: Filled },
  { name: 'focused', focus: 'input_container', render: Filled },
  {
    name: 'label and placeholder',
    render: () => <Sample label={inLanguage('Phone number', 'เบอร์โทรศัพท์')} placeholder="081 234 5678" />,
  },
  { name: 'error', render: () => <Filled errorMessage={inLanguage('This name is taken', 'ชื่อนี้ถูกใช้แล้ว')} /> },
  {
    name: 'description',
    render: () => (
      <Filled description={inLanguage('As it stands on your tax invoice', 'ตามที่ระบุในใบกำกับภาษี')} />
    ),
  },
  { name: 'icon', render: () => <Filled rightIcon={<CloseIcon size={18} />} /> },
  { name: 'disabled', render: () => <Filled disabled /> },
  {
    name: 'several lines',
    render: () => (
      <Sample
        multiline
        containerStyle={{ height: 110 }}
        value={inLanguage(
          'Please leave the boxes at the back door of the kitchen and ring the bell twice.',
          'กรุณาวางสินค้าไว้ที่ประตูหลังครัว แล้วกดกริ่งสองครั้งเพื่อเรียกพนักงานมารับ',
        )}
      />
    ),
  },
  { name: 'iOS keyboard bar', render: () => <KeyboardBar /> },
  { name: 'iOS keyboard bar with arrows', render: () => <KeyboardBar showArrows previousArrowDisabled /> },
];
