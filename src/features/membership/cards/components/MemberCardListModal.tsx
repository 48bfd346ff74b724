import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useDispatch } from 'react-redux';
import { outcomeOf } from '@/core/outcomes';
import { useAppSelector } from '@/core/storeHooks';
import { EvenText } from '@/design/atoms/EvenText';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { showFailure, showSuccess } from '@/design/flashMessage/outcomeMessages';
import { Rows } from '@/design/lists/Rows';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { setUserOnboardedAction } from '@/features/account/actions';
import { selectAccountAccessToken, selectAccountIsOnboarded } from '@/features/account/selectors';
import { openLineAppAction, openSupportPhoneAction } from '@/features/app/actions';
import { syncMembershipCardsAction } from '../../actions';
import type { TovakMembership } from '../../types';
import { useCardChoice } from '../useCardChoice';
import { CustomerSupport } from './CustomerSupport';
import { MemberCardListV2 } from './MemberCardListV2';

const LIST_SHARE = 0.58;

type Props = {
  open: boolean;
  onClose: () => void;
  /** Called after the sheet has closed, or when it must close immediately because of a push notification or a link. */
  onGone?: () => void;
  cards?: readonly TovakMembership[];
  /** Rendered instead of the list until the cards are loaded. */
  placeholder?: ReactNode;
};

/** The sheet in which the customer chooses the default card. */
export function MemberCardListModal({ open, onClose, onGone, cards = [], placeholder }: Props) {
  const { t } = useTranslation();
  const { isMarked, pick, confirm, close } = useCardChoice(cards, onClose);
  const maxHeight = useWindowDimensions().height * LIST_SHARE;

  function leave() {
    close();
    onGone?.();
  }

  return (
    <BottomSheet
      visible={open}
      onClose={leave}
      onMakeWay={onGone && leave}
      dragFromTopOnly
      showCloseIcon
      closeIconAccessibilityId="closeButton"
    >
      <Text role="heading" style={styles.title}>
        {t('accountLinkage.title.selectDefaultTMIDCard')}
      </Text>
      <EvenText style={styles.description}>{t('accountLinkage.message.newLinkedMemberCardDesc')}</EvenText>
      <ScrollView role="radiogroup" style={[styles.list, { maxHeight }]}>
        {placeholder}
        <Rows of={cards} keyOf={(card) => card.id}>
          {(card) => (
            <MemberCardListV2
              label={card.cardNumber}
              point={Number(card.total_points ?? 0)}
              isNew={card.isNew}
              isSelected={isMarked(card)}
              onPress={() => pick(card)}
            />
          )}
        </Rows>
      </ScrollView>
      <Support hasNoCards={cards.length === 0 && !placeholder} />
      <Button title={t('accountLinkage.label.setAsDefault')} onPress={confirm} />
    </BottomSheet>
  );
}

function Support({ hasNoCards }: { hasNoCards: boolean }) {
  const dispatch = useDispatch();
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const isOnboarded = useAppSelector(selectAccountIsOnboarded);
  const [isRefreshShown, setRefreshShown] = useState(false);
  const [isRefreshing, setRefreshing] = useState(false);

  async function sync() {
    setRefreshing(true);
    const outcome = await outcomeOf(syncMembershipCardsAction());
    setRefreshing(false);
    setRefreshShown(false);
    if (outcome.is !== 'done') return;
    if (outcome.result) showSuccess('accountLinkage.message.syncCardSuccessMsg');
    else showFailure();
  }

  return (
    <CustomerSupport
      title={hasNoCards ? 'loyalty.noPointsModal.message.onlineApplicationCommingSoon' : undefined}
      shouldShowRefreshCard={isSignedIn}
      showRefreshCardModel={isRefreshShown}
      isRefreshing={isRefreshing}
      setshowRefreshCardModel={setRefreshShown}
      onPress={() => !isSignedIn && !isOnboarded && dispatch(setUserOnboardedAction(true))}
      onCloseRefreshCardHandler={() => setRefreshShown(false)}
      callSyncMembershipCards={sync}
      onLineAppPress={() => dispatch(openLineAppAction())}
      onPhonePress={() => dispatch(openSupportPhoneAction())}
    />
  );
}

const styles = StyleSheet.create({
  title: { ...fonts.style.tds_ui_font_heading_h3_semi, marginRight: spaces.tds_global_space_32 },
  description: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
  list: { flexGrow: 0, marginTop: spaces.tds_global_space_8 },
});
