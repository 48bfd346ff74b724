import { View } from 'react-native';
import type { CreateFragment, WalletViewProps } from './types';

/** Draws nothing. A test reads its props, and plays `fireEvent(view, 'change', { nativeEvent })`. */
export const NativeTmnViewManager = (props: WalletViewProps) => <View testID="wallet_view" {...props} />;

export const createFragment: CreateFragment = jest.fn();
