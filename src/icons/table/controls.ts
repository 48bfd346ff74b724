/*
 * Builds the icons of form controls, editing actions and search. An unselected control and its
 * selected form are separate constants, so the code that renders them picks one according to its
 * own state. Drawings go through `vector`, and the two at the end go through `picture`, which gets
 * an image name and a size.
 */
import { colors } from '@/design/tokens/colors';
import { picture } from '../builders/picture';
import { vector } from '../builders/vector';
import * as art from '../drawings/controls.generated';
import { black, red, white } from './inks';

/**
 * The ids of the check boxes and radio buttons differ between the empty and the filled form, so an
 * id also tells which state is displayed.
 */
export const CheckBoxOutlinedIcon = vector({
  drawing: art.checkBox,
  size: 24,
  color: red,
  id: 'checkbox_unfilled_icon',
});
/** The tick is white, so the icon needs a coloured background behind it. */
export const CheckBoxFilledIcon = vector({
  drawing: art.checkBoxTicked,
  size: 24,
  color: red,
  id: 'checkbox_filled_icon',
});
export const RadioOutlinedIcon = vector({
  drawing: art.radio,
  size: 24,
  color: red,
  id: 'radio_unfilled_icon',
});
export const RadioFilledIcon = vector({
  drawing: art.radioChosen,
  size: 24,
  color: red,
  id: 'radio_filled_icon',
});
export const EyeOutlinedSmIcon = vector({ drawing: art.eye, size: 16, color: black });
export const EyeCrossedOutlinedSmIcon = vector({ drawing: art.eyeCrossed, size: 16, color: black });

export const CloseIcon = vector({ drawing: art.close, size: 24, color: black });
export const CloseSmIcon = vector({ drawing: art.closeSmall, size: 16, color: black });
export const MinusIcon = vector({ drawing: art.minus, size: 24, color: black });
/**
 * Four colours have an image of their own. The keys are the values of the tokens, not their names,
 * so a colour matches an entry only if its string is identical. Black, the default colour, is one
 * of the four. If two tokens ever had the same value, the later entry would replace the earlier
 * one.
 */
export const PlusIcon = vector({
  drawing: art.plus,
  size: 24,
  color: black,
  pictures: {
    [white]: 'plusWhite',
    [red]: 'plusRed',
    [black]: 'plusBlack',
    [colors.tds_global_color_grey_50]: 'plusGrey',
  },
  pictureGrowth: -0.5,
});
export const PlusSmIcon = vector({ drawing: art.plusSmall, size: 16, color: black });
export const PenIcon = vector({ drawing: art.pen, size: 24, color: black });
export const PencilSquareOutlinedIcon = vector({ drawing: art.edit, size: 24, color: black });
/**
 * The black is a literal on the root and not the `black` ink, so a change to that token does not
 * reach this icon. `MultiListIcon` does the same.
 */
export const CopyIcon = vector({ drawing: art.copy, width: 20, height: 20, root: { fill: '#000' } });
export const TrashIcon = vector({ drawing: art.trash, size: 24, color: black });
export const TrashOutlinedIcon = vector({ drawing: art.trashOutline, size: 24, color: black });
export const VoucherDownloadIcon = vector({ drawing: art.download, size: 24 });

export const SearchV2Icon = vector({ drawing: art.search, size: 24, color: red });
export const FilterIcon = vector({ drawing: art.funnel, size: 24, color: black });
export const SearchFilterIcon = vector({ drawing: art.sliders, size: 24, color: black });
export const MultiListIcon = vector({ drawing: art.listSearch, size: 16, root: { fill: '#000000' } });
export const MultiSearchIcon = vector({ drawing: art.listSearchDisc, size: 32 });
export const SearchIcon = picture({ image: 'search', size: 16 });
export const BarcodeScanIcon = picture({ image: 'barcodeScan', size: 24 });
