/*
 * Builds the icons for people, documents, phone calls and support as constants while the module
 * loads. Generated drawings go through `vector` with a size and a colour, and the last three go
 * through `picture`, which gets the name of an image and no colour. The colour tokens are read
 * once, at load.
 */
import { colors } from '@/design/tokens/colors';
import { picture } from '../builders/picture';
import { vector } from '../builders/vector';
import * as art from '../drawings/account.generated';
import { black, white } from './inks';

export const PersonIcon = vector({ drawing: art.person, size: 24, color: black });
export const PersonIconWithBorder = vector({ drawing: art.personFramed, size: 24, color: black });
export const ProfileIcon = vector({ drawing: art.profile, size: 64, color: black });
export const ClipboardIcon = vector({ drawing: art.clipboard, size: 64, color: black });
export const TermsIcon = vector({ drawing: art.document, size: 24, color: black });
export const CalendarIcon = vector({
  drawing: art.calendar,
  size: 24,
  color: colors.tds_global_color_grey_40,
});
/**
 * The black is an entry of `palette` here, so this icon sets no top-level `color`, unlike the
 * icons around it.
 */
export const LockKeyIcon = vector({ drawing: art.padlock, size: 24, palette: { color: black } });
export const LanguageIcon = vector({ drawing: art.globe, size: 24, color: black });

export const PhoneIcon = vector({ drawing: art.phone, size: 24, color: black });
export const PhoneIconWithBeep = vector({ drawing: art.phoneRinging, size: 24, color: black });
export const CallingIcon = vector({ drawing: art.calling, size: 24, color: black });
export const LineAppIcon = vector({ drawing: art.chatApp, size: 24, color: black, fill: white });
export const LineSimpleIcon = picture({ image: 'lineIcon', size: 24 });
export const CallSupportSimpleIcon = picture({ image: 'callSupportIcon', size: 24 });
export const BellSimpleIcon = picture({ image: 'bellSimple', size: 24 });
