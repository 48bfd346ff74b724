import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export type FlashMessageType = 'info' | 'success' | 'warning' | 'danger' | 'none' | 'default';

export type FlashMessageOptions = {
  message: string;
  description?: string;
  type?: FlashMessageType;
  /** Any name but "none" draws the icon of `type`. */
  icon?: FlashMessageType;
  duration?: number;
  autoHide?: boolean;
  hideOnPress?: boolean;
  onPress?: () => void;
  /** Stands at the right, such as "Undo". Its press hides the message too, and is none of the message itself. */
  button?: { title: string; onPress: () => void };
  /** Called once when the message has gone, also when another one took its place. */
  onHide?: () => void;
  position?: 'top' | 'bottom';
  /** The three styles replace the default ones; they are not merged with them. */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  renderFlashMessageIcon?: () => ReactNode;
  /** Keeps the message on the app-wide host while the product sheet is open. */
  notShowInPDPModal?: boolean;
};

export type FlashMessageHandle = {
  showMessage(options: FlashMessageOptions): void;
  hideMessage(options?: HideOptions): void;
};

/** A lasting message, such as that there is no internet, stays unless its own reason has ended. */
export type HideOptions = { alsoLasting?: boolean };
