import { registerRootComponent } from 'expo';
import { View } from 'react-native';
import { keyValue } from '@/platform/keyValue';

keyValue.getItem('lang');
registerRootComponent(() => <View />);
