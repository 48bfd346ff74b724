// Unused. Instead, customers choose the delivery area with the button in the shopping header.
import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { accessibility, pressTarget } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { TruckIcon } from '@/icons';

type Props = {
  onPress: () => void;
  activeZipcode?: number;
  isOutsideZone?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A button that shows the zip code. `useSelectLocationButton` returns its props. */
export function SelectLocation({ onPress, activeZipcode, isOutsideZone, containerStyle }: Props) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      {...pressTarget('location-selector')}
      onPress={onPress}
      style={({ pressed }) => [styles.pill, containerStyle, pressed && sharedStyles.pressedContainer]}
    >
      <TruckIcon size={16} />
      <Text
        {...accessibility('location-selector-zipcode')}
        numberOfLines={1}
        style={[
          fonts.style.tds_ui_font_footnote_semi,
          Boolean(activeZipcode && isOutsideZone) && styles.outside,
        ]}
      >
        {activeZipcode || t('multistore.label.selectZipCode')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: spaces.tds_global_space_40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_12,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_20,
    borderColor: colors.tds_global_color_grey_20,
  },
  outside: { color: colors.tds_global_color_red },
});
