import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export type FlashMessageType = 'info' | 'success' | 'warning' | 'danger' | 'none' | 'default';

export type FlashMessageOptions = {
  message: string;
  description?: string;
  type?: FlashMessageType;
  /** Any value except "none" shows the icon of `type`. Without a value, there is no icon. */
  icon?: FlashMessageType;
  duration?: number;
  autoHide?: boolean;
  hideOnPress?: boolean;
  onPress?: () => void;
  /** A button on the right, such as "Undo". Pressing it also hides the message, but does not call the message's `onPress`. */
  button?: { title: string; onPress: () => void };
  /** Called once when the message disappears, also if another message replaces it. */
  onHide?: () => void;
  position?: 'top' | 'bottom';
  /** `style`, `titleStyle` and `textStyle` replace the default styles completely. */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  renderFlashMessageIcon?: () => ReactNode;
  /** Shows the message in the app's main host, even while the product sheet is open. */
  notShowInPDPModal?: boolean;
};

export type FlashMessageHandle = {
  showMessage(options: FlashMessageOptions): void;
  hideMessage(options?: HideOptions): void;
};

/** `lasting` hides only a lasting message, such as "no internet". Without it, only another message is hidden. */
export type HideOptions = { lasting?: boolean };
