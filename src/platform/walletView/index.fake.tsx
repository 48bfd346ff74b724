import { View } from 'react-native';
import type { CreateFragment, WalletViewProps } from './types';

/** Renders no wallet. A test can read the props and call `fireEvent(view, 'change', { nativeEvent })`. */
export const NativeTmnViewManager = (props: WalletViewProps) => <View testID="wallet_view" {...props} />;

export const createFragment: CreateFragment = jest.fn();
