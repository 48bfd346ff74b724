import { Platform } from 'react-native';
import { device } from '@/platform/device';

export const PRODUCT_NAME = device.appName;
export const PHONE_URL = Platform.OS === 'ios' ? 'telprompt:' : 'tel:';
