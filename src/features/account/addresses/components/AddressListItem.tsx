import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Swipe, type SwipeHandle } from '@/design/components/Swipe';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { CheckCircleOutlinedIcon, PencilSquareOutlinedIcon, StarOutlinedIcon } from '@/icons';
import type { FullMailingAddress } from '../../types';

type Props = {
  address: FullMailingAddress;
  index: number;
  editAddressEnabledFlag: boolean;
  isDefaultAddress: boolean;
  onDeletePress: (id: string, index: number) => void;
  onChangeDefaulAddressPress: (id: string) => void;
  onOpenSwipeAction: (id: string) => void;
  onChangeRef: (handle: SwipeHandle | null, id: string) => void;
  onPress: (address: FullMailingAddress, index: number) => void;
};

export function AddressListItem({ address, index, editAddressEnabledFlag: isEditable, ...row }: Props) {
  const { t } = useTranslation();
  const { id, firstName, lastName, company, address1, address2, city, province, zip } = address;

  return (
    <Swipe
      hasLeftAction
      leftActionConfig={{
        title: t('address.button.default'),
        icon: <StarOutlinedIcon color={colors.tds_global_color_white} />,
        style: styles.defaultAction,
      }}
      onPressLeftAction={() => row.onChangeDefaulAddressPress(id)}
      onPressDelete={() => row.onDeletePress(id, index)}
      onOpen={() => row.onOpenSwipeAction(id)}
      onChangeRef={(handle) => row.onChangeRef(handle, id)}
    >
      <Pressable
        testID={`address_row_${id}`}
        onPress={() => isEditable && row.onPress(address, index)}
        style={({ pressed }) => [styles.row, pressed && isEditable && sharedStyles.pressedContainer]}
      >
        <View style={sharedStyles.flex1}>
          {row.isDefaultAddress && (
            <View style={styles.mark}>
              <CheckCircleOutlinedIcon size={16} color={colors.tds_global_color_red} />
              <Text style={styles.markText}>{t('address.message.defaultLabelAddress')}</Text>
            </View>
          )}
          {!!(firstName || lastName) && <Text style={styles.name}>{`${firstName} ${lastName}`}</Text>}
          <Text style={fonts.style.tds_ui_font_body_semi}>{company}</Text>
          {!!(address1 || address2) && <Text style={styles.line}>{`${address1}, ${address2}`}</Text>}
          <Text style={styles.line}>{`${city}, ${province} ${zip}`}</Text>
        </View>
        {isEditable && <PencilSquareOutlinedIcon />}
      </Pressable>
    </Swipe>
  );
}

const styles = StyleSheet.create({
  row: {
    ...sharedStyles.dividerTop,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_16,
  },
  defaultAction: { backgroundColor: colors.tds_global_color_blue },
  mark: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_4,
    marginBottom: spaces.tds_global_space_4,
  },
  markText: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },
  name: { ...fonts.style.tds_ui_font_body_regular, color: colors.tds_global_color_grey_50 },
  line: fonts.style.tds_ui_font_body_regular,
});
