import { View } from 'react-native';
import { inLanguage, type Story } from '../story';
import { FlashMessageHost } from './FlashMessageHost';
import { getDefaultMessageOptions } from './getDefaultMessageOptions';
import type { FlashMessageOptions } from './types';

const story = (name: string, options: () => FlashMessageOptions): Story => ({
  name,
  render: () => (
    <View style={{ height: 170, margin: -16 }}>
      <FlashMessageHost
        ref={(host) => host?.showMessage(getDefaultMessageOptions({ ...options(), autoHide: false }))}
      />
    </View>
  ),
});

export const stories: Story[] = [
  story('success', () => ({
    type: 'success',
    icon: 'success',
    message: inLanguage('Added to your basket', 'เพิ่มลงตะกร้าแล้ว'),
  })),
  story('warning', () => ({
    type: 'warning',
    icon: 'warning',
    message: inLanguage('No internet connection', 'ไม่มีการเชื่อมต่ออินเทอร์เน็ต'),
  })),
  story('danger, long', () => ({
    type: 'danger',
    icon: 'danger',
    message: inLanguage(
      "We don't have enough of this product in stock. Please review your basket.",
      'สินค้านี้มีจำนวนไม่เพียงพอ กรุณาตรวจสอบตะกร้าสินค้าของคุณก่อนชำระเงิน',
    ),
  })),
  story('info with a description', () => ({
    type: 'info',
    icon: 'info',
    message: inLanguage('Prices were updated', 'ราคามีการเปลี่ยนแปลง'),
    description: inLanguage('Your total is now ฿1,250.00', 'ยอดรวมใหม่คือ ฿1,250.00'),
  })),
  story('success with a button', () => ({
    type: 'success',
    icon: 'success',
    message: inLanguage('Removed from your list', 'ลบออกจากลิสต์แล้ว'),
    button: { title: inLanguage('Undo', 'เลิกทำ'), onPress: () => undefined },
  })),
  story('plain, at the bottom', () => ({ position: 'bottom', message: inLanguage('Copied', 'คัดลอกแล้ว') })),
];
