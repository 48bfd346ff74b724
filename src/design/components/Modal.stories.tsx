import { WarningIcon } from '@/icons';
import { inLanguage, leaveStory, type Story } from '../story';
import { colors } from '../tokens/colors';
import { Modal, type ModalProps } from './Modal';

const dialog = (name: string, props: Partial<ModalProps>): Story => ({
  name,
  fullScreen: true,
  render: () => (
    <Modal
      visible
      icon={<WarningIcon size={48} color={colors.tds_global_color_red} />}
      title={inLanguage('Delete this list?', 'ลบรายการนี้หรือไม่')}
      description={inLanguage(
        'Its 12 products stay in the catalogue, but the list cannot be brought back.',
        'สินค้า 12 ชิ้นยังอยู่ในร้าน แต่จะไม่สามารถกู้คืนรายการนี้ได้',
      )}
      cancelButtonTitle={inLanguage('No, go back', 'ไม่ ย้อนกลับ')}
      confirmButtonTitle={inLanguage('Yes, delete', 'ใช่ ลบเลย')}
      onCancel={leaveStory}
      onConfirm={leaveStory}
      {...props}
    />
  ),
});

export const stories: Story[] = [
  dialog('two buttons', {}),
  dialog('stacked, confirm on top', { column: true, columnReverse: true, buttonSmall: false }),
  dialog('one button, no title', { title: '', onCancel: undefined, inverseButtonStyle: true }),
];
