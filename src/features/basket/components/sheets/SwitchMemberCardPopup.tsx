/*
 * Lets the customer choose which membership card's points to use. A tap on a row only stores a
 * local pick; the parent hears of it when the button hands over the picked card. Without a valid
 * pick the selection falls back to `defaultCard`, so the popup follows the parent's data without
 * copying it into state.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { CentredText } from '@/design/atoms/CentredText';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { InputCheckbox } from '@/design/components/InputCheckbox';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { formatCardNumber } from '@/features/loyalty/points/formatCardNumber';
import { MAX_HEIGHT_FOR_CARD_LIST } from '@/features/loyalty/sizes';
import type { TovakMembership } from '@/features/membership/types';
import { texts } from '../textStyles';

type Props = {
  visible: boolean;
  cardList: readonly TovakMembership[];
  /** The card whose points are used at the moment. */
  defaultCard?: TovakMembership;
  /**
   * Gets the card that is selected when the button is pressed, which may be the unchanged
   * `defaultCard`. The popup doesn't call its close callback here, so hiding it is up to the
   * parent.
   */
  onUseThisCardButtonPress: (card: TovakMembership) => void;
  closeSwitchMemberCardPopup: () => void;
};

export function SwitchMemberCardPopup({
  visible,
  cardList,
  defaultCard,
  onUseThisCardButtonPress,
  closeSwitchMemberCardPopup,
}: Props) {
  const { t } = useTranslation();
  // Forgets the customer's choice when another card becomes `defaultCard`. Compares the ids, because the cards are new objects
  // after each reload.
  const [pick, setPick] = useState<{ id: string; inPlaceOf?: string }>();
  // With default A, a tap on B stores B in place of A, and B is selected. If the default then
  // becomes C, A no longer matches and C is selected. A picked card that has left `cardList` isn't
  // found, which also leads back to the default. With neither, `picked` is undefined and the
  // button does nothing.
  const picked =
    (pick?.inPlaceOf === defaultCard?.id && cardList.find(({ id }) => id === pick?.id)) || defaultCard;
  const labelOf = ({ cardNumber, isDefault }: TovakMembership) =>
    formatCardNumber(cardNumber) + (isDefault ? ` ${t('basket.switchMemberCardPopup.label.default')}` : '');

  return (
    <BottomSheet
      visible={visible}
      onDismiss={closeSwitchMemberCardPopup}
      closeOnPressBack={false}
      dragFromTopOnly
    >
      <CentredText role="heading" style={texts.title}>
        {t('basket.switchMemberCardPopup.title')}
      </CentredText>
      <CentredText style={[texts.medium, texts.grey]}>
        {t('basket.switchMemberCardPopup.message.useAnotherOne')}
      </CentredText>
      <ScrollView style={styles.list}>
        <Rows of={cardList} keyOf={(card) => card.id}>
          {(card) => (
            <InputCheckbox
              radio
              label={labelOf(card)}
              selected={card.id === picked?.id}
              onPress={() => setPick({ id: card.id, inPlaceOf: defaultCard?.id })}
              containerStyle={[styles.card, card.id === picked?.id && sharedStyles.pressedContainer]}
            />
          )}
        </Rows>
      </ScrollView>
      <Button
        title={t('basket.switchMemberCardPopup.button')}
        onPress={() => picked && onUseThisCardButtonPress(picked)}
      />
    </BottomSheet>
  );
}

/**
 * The list's negative side margin lets the highlight of a selected row reach further out than the
 * texts; the row's padding of the same size moves its content back in.
 */
const styles = StyleSheet.create({
  list: {
    maxHeight: MAX_HEIGHT_FOR_CARD_LIST,
    marginVertical: spaces.tds_global_space_16,
    marginHorizontal: -spaces.tds_global_space_16,
  },
  card: { height: 48, alignItems: 'center', paddingHorizontal: spaces.tds_global_space_16 },
});
