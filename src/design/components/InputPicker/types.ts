export type PickerOption<Value> = { label: string; value: Value };

/** The props of `WheelChooser` and `ListChooser`. Both components cover the whole field and open the list of choices. */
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
