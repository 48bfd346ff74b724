import { useState } from 'react';
import { inLanguage, type Story } from '../story';
import { InputCheckbox } from './InputCheckbox';
import { RadioGroup } from './RadioGroup';

function Sample() {
  const [selected, setSelected] = useState(false);
  return (
    <InputCheckbox
      radio
      label="Radio input label"
      selected={selected}
      onPress={() => setSelected(!selected)}
    />
  );
}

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

export const stories: Story[] = [
  { name: 'default', render: Sample },
  { name: 'selected', tap: 'Radio input label', render: Sample },
  { name: 'radio group', render: Reasons },
];
