import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { findNodeHandle, Platform, requireNativeComponent, UIManager } from 'react-native';
import { attempt } from '../guard';
import type { CreateFragment, WalletViewProps } from './types';

const NAME = Platform.OS === 'ios' ? 'TMNView' : 'TmnViewManager';
// Whether this build contains the wallet's SDK. Some builds do not, because the SDK is not a public package.
const isInBuild = UIManager.hasViewManagerConfig(NAME);

function MissingView({ onChange }: WalletViewProps) {
  const report = useEffectEvent(() =>
    onChange({ nativeEvent: { onError: 'SDK0404:The wallet is not in this build' } }),
  );
  useEffect(() => report(), []);
  return null;
}

export const NativeTmnViewManager: ComponentType<WalletViewProps> = isInBuild
  ? requireNativeComponent<WalletViewProps>(NAME)
  : MissingView;

export const createFragment: CreateFragment = (view) => {
  if (Platform.OS !== 'android' || !view) return;
  void attempt('Starting the wallet', () => {
    const tag = findNodeHandle(view);
    if (tag)
      UIManager.dispatchViewManagerCommand(
        tag,
        String(UIManager.getViewManagerConfig(NAME).Commands.create),
        [tag],
      );
  });
};
