import type { ReactNode } from 'react';
import { FLASH_MESSAGE_ANIMATION_DURATION } from '@/configuration/constants/timing';
import { ownValue } from '@/core/ownValue';
import { CrossCircleIcon, ToastInfoIcon, ToastSuccessIcon, ToastWarningIcon } from '@/icons/table/status';
import { sharedStyles } from '../sharedStyles';
import { colors } from '../tokens/colors';
import type { FlashMessageOptions, FlashMessageType } from './types';

const plain = { backgroundColor: colors.tds_global_color_white, icon: () => <ToastInfoIcon /> };

const looks: Record<FlashMessageType, { backgroundColor: string; icon: () => ReactNode }> = {
  info: { ...plain, backgroundColor: colors.tds_global_color_light_blue },
  success: { backgroundColor: colors.tds_global_color_green_20, icon: () => <ToastSuccessIcon /> },
  warning: { backgroundColor: colors.tds_global_color_yellow_10, icon: () => <ToastWarningIcon /> },
  danger: {
    backgroundColor: colors.tds_global_color_pink_30,
    icon: () => <CrossCircleIcon color={colors.tds_global_background_red_error} />,
  },
  none: plain,
  default: plain,
};

/** Adds the default icon, colours and fonts of the message's type, unless the caller sets its own. */
export function getDefaultMessageOptions(options: FlashMessageOptions) {
  const look = ownValue(looks, options.type ?? 'default');
  const {
    duration = FLASH_MESSAGE_ANIMATION_DURATION,
    renderFlashMessageIcon = look?.icon,
    style = [sharedStyles.flashMessage, { backgroundColor: (look ?? plain).backgroundColor }],
    titleStyle = sharedStyles.flashMessageTitle,
    textStyle = sharedStyles.flashMessageText,
  } = options;
  return { ...options, duration, renderFlashMessageIcon, style, titleStyle, textStyle };
}
