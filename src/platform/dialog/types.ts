export type DialogButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type Dialog = {
  /** Shows the system's alert. Without `buttons`, the alert has one button that closes it. */
  alert(title: string, message?: string, buttons?: DialogButton[]): void;
};
