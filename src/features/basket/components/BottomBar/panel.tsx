import { useState } from 'react';
import { LayoutAnimation, StyleSheet } from 'react-native';
import { spokenName } from '@/design/accessibility';
import { IconButton } from '@/design/components/IconButton';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { ChevronLeftIcon } from '@/icons';

// The hook, the button and the styles that the voucher form and the points form share.

export function useFolding() {
  const [isOpen, setOpen] = useState(false);
  function change(next: boolean) {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(next);
  }
  return { isOpen, toggle: () => change(!isOpen), fold: () => change(false) };
}

export const FoldButton = ({
  name,
  isOpen,
  toggle,
}: {
  name: string;
  isOpen: boolean;
  toggle: () => void;
}) => (
  <IconButton
    {...spokenName(name)}
    aria-expanded={isOpen}
    icon={<ChevronLeftIcon size={16} color={colors.tds_global_color_black} />}
    onPress={toggle}
    containerStyle={[panelStyles.disc, { transform: [{ rotate: isOpen ? '90deg' : '-90deg' }] }]}
  />
);

export const panelStyles = StyleSheet.create({
  panel: {
    ...sharedStyles.divider,
    minHeight: 55,
    justifyContent: 'center',
    gap: spaces.tds_global_space_4,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_6,
  },
  open: { paddingVertical: spaces.tds_global_space_12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
  field: { width: '65%' },
  disc: { width: 26, height: 26, borderRadius: 13, backgroundColor: colors.tds_global_color_grey_10 },
});
