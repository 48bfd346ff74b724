/*
 * Builds the icons that report a state: toasts, ticks, crosses, information and warnings. Many
 * consist of a symbol on a disc or ring and therefore set two colours, `color` and `fill`. Several
 * constants use the same drawing with another size or colour, so an edit to a drawing can change
 * more than one icon.
 */
import { colors } from '@/design/tokens/colors';
import { picture } from '../builders/picture';
import { vector } from '../builders/vector';
import * as art from '../drawings/status.generated';
import { black, red, white } from './inks';

/** The settings of the toast icons. `size` changes only the disc, and not the symbol on the disc. */
const toast = { size: 24, measures: (size: number) => ({ half: size / 2 }) };

/**
 * The spread brings the size of 24 and `measures`, which gives a half of 12. At a size of 32 the
 * half is 16, so the disc stays centred as it grows.
 */
export const ToastInfoIcon = vector({ drawing: art.toastInfo, ...toast, id: 'toast_info' });
export const ToastSuccessIcon = vector({ drawing: art.toastSuccess, ...toast, id: 'toast_success' });
export const ToastWarningIcon = vector({ drawing: art.toastWarning, ...toast, id: 'toast_warning' });
/**
 * Has the same drawing and colour as `ConfirmationIcon`, at 24 instead of 64. Its id equals that
 * of `ToastSuccessIcon`, so a lookup by id treats both as the same toast.
 */
export const ToastSuccessOutlineIcon = vector({
  drawing: art.confirmation,
  size: 24,
  color: red,
  id: 'toast_success',
});

export const ConfirmationIcon = vector({ drawing: art.confirmation, size: 64, color: red });
export const CheckCircleFilledIcon = vector({ drawing: art.tickDisc, size: 20, color: black, fill: white });
export const CheckCircleOutlinedIcon = vector({ drawing: art.tickRing, size: 24, color: black, fill: white });
/**
 * `only` lists exactly the three settings that have a default here.
 */
export const CheckMarkIcon = vector({
  drawing: art.tickDiscSquare,
  size: 20,
  color: black,
  fill: white,
  only: ['color', 'fill', 'size'],
});
/**
 * The green is set as `fill`, and this icon has no `color` setting of its own.
 */
export const Checkmark = vector({ drawing: art.tick, size: 13, fill: colors.tds_global_color_green });
export const CircleFilledIcon = vector({ drawing: art.ring, size: 24, color: black, fill: white });
export const CircleDisabled = vector({ drawing: art.dot, size: 10, color: colors.tds_global_color_grey_30 });
export const ClockCircleFilledIcon = vector({ drawing: art.clockDisc, size: 24, color: black, fill: white });
export const CrossCircleIcon = vector({ drawing: art.crossDisc, size: 24, color: black, fill: white });
/**
 * The cross has its own palette entry, so it is red while `color` is black.
 */
export const CrossCircleOutlinedIcon = vector({
  drawing: art.crossRing,
  size: 24,
  color: black,
  fill: white,
  palette: { cross: red },
});
/**
 * The grey is in `palette` and not in `color`, unlike in the first version of this icon.
 */
export const CrossCircleOutlinedIconV2 = vector({
  drawing: art.crossRingSmall,
  size: 24,
  palette: { color: colors.tds_global_color_grey_30 },
});

export const InfoSmIcon = vector({ drawing: art.infoCutOut, size: 16, color: black });
/**
 * This orange is a literal that `InfoIcon` repeats. To change the shade, edit both.
 */
export const InfoSmIconV2 = vector({ drawing: art.infoCutOutWide, size: 16, color: '#F26233' });
/**
 * Uses the drawing of `InfoSmIcon` with a fixed blue from the palette and with `frame` set to
 * null. Null is a value of its own here and not the same as leaving the key out.
 */
export const RefundOptionsWarningIcon = vector({
  drawing: art.infoCutOut,
  frame: null,
  size: 16,
  palette: { color: '#1BAFF2' },
});
export const InfoIcon = vector({ drawing: art.infoDisc, size: 16, color: '#F26233' });
export const InfoOutlineSmIcon = vector({ drawing: art.infoRing, size: 16, color: '#835111' });
export const QuestionCircleIcon = vector({ drawing: art.question, size: 24, color: black });
export const WarningIcon = vector({ drawing: art.warningCutOut, size: 24, color: black });
export const WarningIconNew = vector({ drawing: art.warningRing, size: 14, color: black });
/**
 * The only icon here with a `backgroundColor`. The symbol is white, so it needs that orange behind
 * it to be visible on a white page.
 */
export const AlertIcon = vector({
  drawing: art.alert,
  size: 16,
  color: white,
  backgroundColor: colors.tds_global_color_orange,
  only: ['color', 'backgroundColor', 'size'],
});
export const TovakPointExpireWarningIcon = vector({ drawing: art.pointsExpiring, width: 18, height: 16 });
export const WarningTriangleIcon = picture({ image: 'warningTriangle', size: 16 });
export const RedWarningIcon = picture({ image: 'redWarningIcon', size: 16 });
