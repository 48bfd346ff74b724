import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import type { ScreenProps } from '@/navigation/types';
import { device } from '@/platform/device';
import { selectAccountAccessToken, selectAccountCustomer } from '../../selectors';
import { AuthControls } from './AuthControls';
import { LogoutSection, OpportunitiesSection, PersonalSection, SupportSection } from './sections';

const capitalised = (name: string) => name.replace(/(^| )\S/g, (start) => start.toUpperCase());

function Greeting() {
  const { t } = useTranslation();
  const firstName = useAppSelector(selectAccountCustomer)?.firstName;
  return (
    <Text role="heading" numberOfLines={2} style={styles.greeting}>
      {firstName ? `${t('more.greeting')} ${capitalised(firstName)}!` : `${t('more.greeting')}!`}
    </Text>
  );
}

export function More({ navigation }: ScreenProps) {
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));

  return (
    <SafeAreaView edges={['top']} style={sharedStyles.flex1}>
      <ScrollView testID="screen_MoreList">
        {isSignedIn ? <Greeting /> : <AuthControls navigation={navigation} />}
        {isSignedIn && <PersonalSection navigation={navigation} />}
        <SupportSection navigation={navigation} isSignedIn={isSignedIn} />
        <OpportunitiesSection />
        {isSignedIn && <LogoutSection navigation={navigation} />}
        <Text style={styles.version}>{`v${device.appVersion}`}</Text>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  greeting: {
    ...fonts.style.tds_ui_font_heading_h2_semi,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingTop: spaces.tds_global_space_24,
    paddingBottom: spaces.tds_global_space_8,
  },
  version: {
    ...fonts.style.tds_ui_font_footnote_regular,
    color: colors.tds_global_color_grey_50,
    padding: spaces.tds_global_space_16,
    textAlign: 'center',
  },
});
