/*
 * Supplies gallery stories for the picker, the checkboxes, the radio group and the switches. The
 * picker, radio group and switches take their value from outside, so small wrapper components hold
 * it in state and pass it back after each change. The checkbox story has no state, so its marks
 * stay as they are written.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { inLanguage, type Story } from '../story';
import { spaces } from '../tokens/spaces';
import { InputCheckbox } from './InputCheckbox';
import { InputPicker, type InputPickerProps } from './InputPicker';
import { RadioGroup } from './RadioGroup';
import { Switcher } from './Switcher';

/**
 * `props.value` is only the initial choice. `value` and `onChange` come after the spread, so the
 * state wins over it; `options` comes before, so a caller can replace the list.
 */
function Province(props: Partial<InputPickerProps<number>>) {
  const [value, setValue] = useState(props.value);
  const options = [
    { value: 10, label: inLanguage('Bangkok', 'กรุงเทพมหานคร') },
    { value: 50, label: inLanguage('Chiang Mai', 'เชียงใหม่') },
    { value: 83, label: inLanguage('Phuket', 'ภูเก็ต') },
  ];
  return <InputPicker options={options} {...props} value={value} onChange={setValue} />;
}

/**
 * The second label is long, to show how an option's text wraps beside its mark.
 */
function Reasons() {
  const [reason, setReason] = useState('wrong');
  const options = [
    { value: 'wrong', label: inLanguage('I ordered the wrong product', 'สั่งสินค้าผิด') },
    {
      value: 'address',
      label: inLanguage(
        'I want to change the delivery address or the day of delivery',
        'ต้องการเปลี่ยนที่อยู่สำหรับจัดส่งหรือเปลี่ยนวันที่รับสินค้าที่เลือกไว้',
      ),
    },
  ];
  return <RadioGroup options={options} selectedValue={reason} onChange={setReason} />;
}

/**
 * Both rows share one state and show opposite values: [true, false] becomes [false, true] after a
 * toggle of any enabled switch. The disabled switch has no handler but still follows its row.
 */
function Switches() {
  const [isOn, setIsOn] = useState(true);
  return [isOn, !isOn].map((isChecked, row) => (
    <View key={row} style={{ flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_16 }}>
      {(['small', 'medium', 'large'] as const).map((size) => (
        <Switcher key={size} size={size} isChecked={isChecked} onToggle={() => setIsOn(!isOn)} />
      ))}
      <Switcher disabled isChecked={isChecked} />
    </View>
  ));
}

export const stories: Story[] = [
  {
    name: 'picker',
    // The second picker starts with Bangkok, whose value is 10; the other two start with no
    // choice.
    render: () => (
      <>
        <Province label={inLanguage('Where is your shop?', 'ร้านของคุณอยู่ที่ไหน')} />
        <Province subLabel={inLanguage('Province', 'จังหวัด')} value={10} />
        <Province subLabel={inLanguage('District', 'เขต/อำเภอ')} disabled />
      </>
    ),
  },
  {
    name: 'checkboxes and radio marks',
    render: () => (
      <>
        <InputCheckbox selected label={inLanguage('Fresh food', 'อาหารสด')} />
        <InputCheckbox label={inLanguage('Drinks', 'เครื่องดื่ม')} />
        <InputCheckbox disabled label={inLanguage('Frozen food', 'อาหารแช่แข็ง')} />
        <InputCheckbox radio selected label={inLanguage('Delivery', 'จัดส่งถึงที่')} />
        <InputCheckbox radio label={inLanguage('Pick up at the store', 'รับที่สาขา')} />
      </>
    ),
  },
  { name: 'radio group', render: Reasons },
  { name: 'switches', render: Switches },
];
