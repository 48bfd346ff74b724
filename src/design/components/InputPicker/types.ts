export type PickerOption<Value> = { label: string; value: Value };

/** What opens the platform's list; it lies over the whole field. */
export type ChooserProps = {
  choices: readonly { label: string; color?: string }[];
  index: number;
  name: string;
  disabled?: boolean;
  onChoose: (index: number) => void;
  onOpen: () => void;
  onClose: () => void;
  onDone?: () => void;
  onDownArrow?: () => void;
};
