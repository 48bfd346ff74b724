export type DialogButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type Dialog = {
  /** The system's alert. Without buttons it has one that closes it. */
  alert(title: string, message?: string, buttons?: DialogButton[]): void;
};
