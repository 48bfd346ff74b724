import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { EvenText } from '@/design/atoms/EvenText';
import { Button } from '@/design/components/Button';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { onPressLoginV2 } from '@/features/account/launchers';
import { accessTokenSelector } from '@/features/account/selectors';
import { selectMultiStoreZipcode } from '@/features/location/selectors';
import type { WebViewV2Params } from '@/features/webView/types';
import type { AppNavigation } from '@/navigation/types';
import { TMIDBannerCta } from './TMIDBannerCta';

type LoginProps = {
  containerStyle?: StyleProp<ViewStyle>;
  nonLoginCustomMessage?: string;
  /** The screen that opens after the login. The default is the screen that shows the banner. */
  redirectScreen?: WebViewV2Params['prevRoute'];
  redirectedParam?: WebViewV2Params['prevRouteParams'];
};

type Props = LoginProps & { onPressJoin: () => void; containerStyleCta?: StyleProp<ViewStyle> };

/** Invites visitors to log in, and signed-in customers to become members. The caller must hide the banner from members. */
export function TovakMemberCardBanner({ onPressJoin, containerStyleCta, ...login }: Props) {
  const isSignedIn = Boolean(useAppSelector(accessTokenSelector));
  if (isSignedIn) return <TMIDBannerCta onPress={onPressJoin} containerStyle={containerStyleCta} />;
  return <LoginPrompt {...login} />;
}

function LoginPrompt({ containerStyle, nonLoginCustomMessage, redirectScreen, redirectedParam }: LoginProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<AppNavigation>();
  const zipcode = useAppSelector(selectMultiStoreZipcode);

  function logIn() {
    const shownRoute = navigation.getState()?.routes.at(-1)?.name as LoginProps['redirectScreen'];
    onPressLoginV2({
      navigation,
      zipcode,
      prevRoute: redirectScreen ?? shownRoute,
      prevRouteParams: redirectedParam ?? {},
    });
  }

  return (
    <View style={[styles.prompt, containerStyle]}>
      <Image source={imageAssets.tovak_member} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <EvenText style={fonts.style.tds_ui_font_medium_semi}>
          {nonLoginCustomMessage ?? t('TMIDGeneration.login')}
        </EvenText>
        <Button small title={t('home.label.loginRegister')} onPress={logIn} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_16,
    padding: spaces.tds_global_space_16,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_12,
    borderColor: colors.tds_global_color_grey_20,
    backgroundColor: colors.tds_global_color_white,
  },
  picture: { width: 78, height: 70 },
  words: { flex: 1, alignItems: 'flex-start', gap: spaces.tds_global_space_8 },
});
