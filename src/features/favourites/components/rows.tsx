import { useTranslation } from 'react-i18next';
import { Pressable, type PressableProps, StyleSheet, View, type ViewStyle } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { InputCheckbox } from '@/design/components/InputCheckbox';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { PlusIcon } from '@/icons';
import { getShortFavouriteName } from '../lists';
import type { FavouriteListLite } from '../types';

export const LIST_ROW_HEIGHT = 73;

type Press = { onPress: () => void };
type Listed = Press & { favourite: FavouriteListLite };
type RowProps = Omit<PressableProps, 'style'> & { height?: ViewStyle['height']; isInSheet?: boolean };

const Row = ({ height = LIST_ROW_HEIGHT, isInSheet, ...pressable }: RowProps) => (
  <Pressable
    role="button"
    {...pressable}
    style={({ pressed }) => [
      styles.row,
      { height },
      !isInSheet && styles.inset,
      pressed && sharedStyles.pressedContainer,
    ]}
  />
);

const Name = ({ favourite }: Pick<Listed, 'favourite'>) => (
  <Text numberOfLines={1} style={styles.name}>
    {getShortFavouriteName(favourite)}
  </Text>
);

export function AddListButton(props: Press & { isInSheet?: boolean }) {
  const { t } = useTranslation();
  return (
    <Row {...accessibility('add_favourite_list_btn')} height="auto" {...props}>
      <PlusIcon size={16} />
      <Text style={fonts.style.tds_ui_font_body_semi}>{t('favourites.button.addNewList')}</Text>
    </Row>
  );
}

export const FavouriteListItem = ({ favourite, onPress }: Listed) => (
  <Row {...accessibility('favourite_list_item')} onPress={onPress}>
    <Name favourite={favourite} />
  </Row>
);

export const FavouriteModalListItem = ({ favourite, onPress, selected }: Listed & { selected: boolean }) => (
  <Row
    {...accessibility('favourite_list_item')}
    isInSheet
    role="checkbox"
    aria-checked={selected}
    onPress={onPress}
  >
    <Name favourite={favourite} />
    <View aria-hidden style={styles.passive}>
      <InputCheckbox disabled selected={selected} />
    </View>
  </Row>
);

const styles = StyleSheet.create({
  row: {
    ...sharedStyles.divider,
    minHeight: spaces.tds_global_space_64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    backgroundColor: colors.tds_global_color_white,
  },
  inset: { paddingHorizontal: spaces.tds_global_space_16 },
  name: { ...fonts.style.tds_ui_font_body_regular, flex: 1 },
  passive: { pointerEvents: 'none' },
});
