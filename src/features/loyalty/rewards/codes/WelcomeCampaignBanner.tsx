/*
 * Shows the reward code form and opens a sheet once the store reports that a code from this form
 * was accepted. The typed text is local state, while the result of an attempt lives in the store
 * and arrives through `codeActions.attempt`. Focus ties the two together: gaining it copies a
 * refused or pending code back into the field, and losing it clears a refusal. Closing the sheet
 * empties the field and resets the stored result, which in turn hides the sheet.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import {
  REWARD_CENTER_DASHBOARD_ENTRY_ENABLED,
  REWARD_CENTER_REWARD_ACTIVATE_V2,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { WebViewType } from '@/features/webView/constants';
import { getCmsContentFromStrapi } from '@/features/webView/helpers';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { RewardCenterSourceEvent, TrackEventType } from '@/tracking/events';
import { selectCodeActivation } from '../selectors';
import { Congratulations, RewardCenterSuccessBox } from './RewardCenterSuccessBox';
import { RewardCodeForm } from './RewardCodeForm';
import type { CodeActions } from './useCodeActivation';

/**
 * `entry` adds the button to the reward center. `isModalRendered` decides whether the form gets a
 * cancel handler; the sheet does not depend on it.
 */
type Props = CodeActions & { isModalRendered?: boolean; entry: boolean };

/** The form for a reward code on the loyalty dashboard, and the sheet that opens when a code was activated. */
export function WelcomeCampaignBannerV2({ isModalRendered = true, entry, ...codeActions }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation<AppNavigation>();
  const isFocused = useIsFocused();
  const hasNewerSuccess = useFeatureToggle(REWARD_CENTER_REWARD_ACTIVATE_V2);
  const { campaignDetails } = useAppSelector(selectCodeActivation);
  const { isAccepted, isRefused, openCode } = codeActions.attempt;
  // `openCode` is read here at mount only. A later value reaches the field through `onShow`.
  const [code, setCode] = useState(openCode);
  // Without the focus check, a code accepted after the customer has left could open the sheet over
  // another screen. With it, the sheet waits for their return.
  const visible = isFocused && isAccepted;

  // Clears a refused code when the customer leaves the screen. If a code is refused only after the customer has left, the form
  // shows the code and the error when they return.
  const onShow = useEffectEvent(() => openCode && setCode(openCode));
  // A pending or accepted result is left alone, so its outcome can still be shown on return.
  const onLeave = useEffectEvent(() => isRefused && codeActions.triggerInitialCall());
  // The effect events read the values of the latest render, so focus is the one dependency. The
  // cleanup also runs on unmount.
  useEffect(() => {
    if (!isFocused) return;
    onShow();
    return () => void onLeave();
  }, [isFocused]);

  function close() {
    setCode('');
    codeActions.triggerInitialCall();
  }

  function openRewardCenter(params?: { initialRouteName: string }) {
    dispatch(
      trackSDKEventAction(AnalyticsEvents.CampaignAndEngagement.REWARDS_CENTER_START, {
        eventType: TrackEventType.CLICK,
        sourceEvent: RewardCenterSourceEvent.LOYALTY_DASHBOARD,
      }),
    );
    navigation.navigate(Routes.LoyaltyRewardCenter, params);
  }

  function handleViewRewards() {
    // This must come before the navigation: `onLeave` keeps an accepted result, so the sheet would
    // open again on return. `campaignDetails` stays usable, because the reset changes just the
    // activation state.
    close();
    if (getFeatureToggle(REWARD_CENTER_DASHBOARD_ENTRY_ENABLED))
      return openRewardCenter({ initialRouteName: Routes.LoyaltyMyRewardsTab });
    // The slug `welcome` gives the key `loyalty-welcome-kit-welcome`.
    navigation.navigate(Routes.WebView, {
      type: WebViewType.directUrl,
      directUrl: getCmsContentFromStrapi(
        `loyalty-welcome-kit-${encodeURIComponent(campaignDetails.campaignSlug)}`,
      ),
    });
  }

  return (
    <View style={[styles.box, sharedStyles.divider]}>
      <RewardCodeForm
        {...codeActions}
        code={visible ? '' : code}
        setCode={setCode}
        onCancel={isModalRendered ? close : undefined}
      />
      {entry && <Button outline title={t('loyalty.rewardCenter.entry')} onPress={() => openRewardCenter()} />}
      <BottomSheet visible={visible} onDismiss={close}>
        {hasNewerSuccess ? (
          <RewardCenterSuccessBox entry onClose={close} viewReward={handleViewRewards} />
        ) : (
          <Congratulations onClose={close} viewReward={handleViewRewards} />
        )}
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: spaces.tds_global_space_16,
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_white,
  },
});
