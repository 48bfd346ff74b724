import { inLanguage, type Story } from '../story';
import { AlertContainer } from './AlertContainer';

export const stories: Story[] = [
  { name: 'default', render: () => <AlertContainer visible title="This is a test message" /> },
  {
    name: 'long text',
    render: () => (
      <AlertContainer
        visible
        title={inLanguage(
          'Some products in your basket cannot be delivered to this address. Remove them or choose another address to continue with your order.',
          'สินค้าบางรายการในตะกร้าไม่สามารถจัดส่งไปยังที่อยู่นี้ได้ กรุณานำสินค้าออกหรือเลือกที่อยู่อื่นเพื่อดำเนินการสั่งซื้อต่อ',
        )}
      />
    ),
  },
];
