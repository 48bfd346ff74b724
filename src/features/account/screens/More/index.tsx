import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { inOneGo, useLater } from '@/core/Later';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { WelcomePointsRewardModalContainer } from '@/features/loyalty/points/components/WelcomePointsRewardModalContainer';
import { BusinessThanks } from '@/features/membership/business/components/ThankYouModalContainer';
import { ActivatedTovakQorMembershipPopup } from '@/features/membership/documents/components/popups';
import { selectCardsStanding } from '@/features/membership/selectors';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { device } from '@/platform/device';
import { OnceIdentified } from '../../components/OnceIdentified';
import { selectAccountAccessToken } from '../../selectors';
import { AuthControls } from './AuthControls';
import { Greeting } from './Greeting';
import { JoinBanner } from './JoinBanner';
import { MembershipArea } from './MembershipArea';
import { BelowCard, MenuSkeleton } from './Menu';
import { openDocuments, PersonalSection, RewardsCenterRow } from './PersonalSection';
import { LogoutSection, OpportunitiesSection, SupportSection } from './sections';
import { useMoreLoads } from './useMoreLoads';

export function More({ navigation, route }: ScreenProps<typeof Routes.MoreList>) {
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const areCardsUnknown = useAppSelector(selectCardsStanding) === 'loading';
  const isDrawn = useLater(inOneGo);
  const documents = useMoreLoads(isDrawn);
  const closeActivation = () => navigation.setParams({ activatedTovakQorMembership: false });

  function manageDocuments() {
    closeActivation();
    openDocuments(documents);
  }

  return (
    <SafeAreaView edges={['top']} style={sharedStyles.flex1}>
      <ScrollView testID="screen_MoreList">
        {isSignedIn ? (
          <Greeting />
        ) : (
          <OnceIdentified>
            <AuthControls navigation={navigation} />
          </OnceIdentified>
        )}
        <MembershipArea isSignedIn={isSignedIn} isDrawn={isDrawn} />
        {isDrawn ? (
          <BelowCard key={String(isSignedIn)} isSettled={!isSignedIn || !areCardsUnknown}>
            {isSignedIn && <JoinBanner />}
            {isSignedIn ? <PersonalSection documents={documents} /> : <RewardsCenterRow />}
            <SupportSection navigation={navigation} isSignedIn={isSignedIn} />
            <OpportunitiesSection />
            {isSignedIn && <LogoutSection navigation={navigation} />}
            <Text style={styles.version}>{`v${device.appVersion}`}</Text>
          </BelowCard>
        ) : (
          <MenuSkeleton />
        )}
      </ScrollView>
      {isDrawn && (
        <>
          <BusinessThanks />
          {isSignedIn && <WelcomePointsRewardModalContainer entryPoint={Routes.More} />}
          <ActivatedTovakQorMembershipPopup
            isVisible={route.params?.activatedTovakQorMembership === true}
            onClose={closeActivation}
            onConfirm={manageDocuments}
          />
        </>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  version: {
    ...fonts.style.tds_ui_font_footnote_regular,
    color: colors.tds_global_color_grey_50,
    padding: spaces.tds_global_space_16,
    textAlign: 'center',
  },
});
