import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { GapView } from '../../atoms/GapView';
import { inLanguage, type Story } from '../../story';
import { Button } from '../Button';
import { Tooltip } from './Tooltip';

function Sample({ top = 200, ...props }: ComponentProps<typeof Tooltip> & { top?: number }) {
  const [visible, setVisible] = useState(true);
  return (
    <View
      style={{
        marginTop: top,
        marginHorizontal: 16,
        alignItems: props.modalComponent ? 'stretch' : 'flex-start',
      }}
    >
      <Tooltip
        isVisible={visible}
        disabledAutoClose
        onClose={() => setVisible(false)}
        text={inLanguage(
          'Showing the products that you buy most often first.',
          'แสดงสินค้าที่คุณซื้อบ่อยที่สุดเป็นอันดับแรก',
        )}
        {...props}
      >
        <Button small outline title={inLanguage('For you', 'สำหรับคุณ')} onPress={() => setVisible(true)} />
      </Tooltip>
    </View>
  );
}

export const stories: Story[] = [
  { name: 'above', fullScreen: true, render: Sample },
  {
    name: 'no room above, no close button',
    fullScreen: true,
    render: () => <Sample top={16} hideCloseButton />,
  },
  { name: 'in the flow', render: () => <Sample top={0} modalComponent={GapView} /> },
];
