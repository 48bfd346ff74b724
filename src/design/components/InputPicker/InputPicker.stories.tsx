import { useState } from 'react';
import { inLanguage, noEffect, type Story } from '../../story';
import { InputPicker, type InputPickerProps } from '.';

const sports = ['Football', 'Baseball', 'Hockey'].map((label) => ({ label, value: label.toLowerCase() }));

const Sport = (props: Partial<InputPickerProps<string>>) => (
  <InputPicker options={sports} onChange={noEffect} {...props} />
);

function Province(props: Partial<InputPickerProps<number>>) {
  const [value, setValue] = useState(props.value);
  const options = [
    { value: 10, label: inLanguage('Bangkok', 'กรุงเทพมหานคร') },
    { value: 50, label: inLanguage('Chiang Mai', 'เชียงใหม่') },
    { value: 83, label: inLanguage('Phuket', 'ภูเก็ต') },
  ];
  return <InputPicker options={options} {...props} value={value} onChange={setValue} />;
}

export const stories: Story[] = [
  { name: 'default', render: () => <Sport value="baseball" /> },
  { name: 'with Label', render: () => <Sport value="hockey" label="What do you like?" /> },
  {
    name: 'with Sub Label',
    render: () => <Sport value="hockey" label="What do you like?" subLabel="Guitar" />,
  },
  {
    name: 'empty, chosen and disabled',
    render: () => (
      <>
        <Province label={inLanguage('Where is your shop?', 'ร้านของคุณอยู่ที่ไหน')} />
        <Province subLabel={inLanguage('Province', 'จังหวัด')} value={10} />
        <Province subLabel={inLanguage('District', 'เขต/อำเภอ')} disabled />
      </>
    ),
  },
];
