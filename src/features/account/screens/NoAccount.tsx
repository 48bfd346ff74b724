import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { setPrevRouteAction } from '@/features/app/actions';
import { ChevronLeftIcon, ClipboardIcon, HeartIcon, ProfileIcon } from '@/icons';
import type { TextKey } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { OnceIdentified } from '../components/OnceIdentified';
import { onPressCreateAccountV2, onPressLoginV2 } from '../launchers';
import { AuthType } from '../types';

const ICON_SIZE = 64;

function reasonFor(routeName: string): { icon: ReactNode; message: TextKey } {
  switch (routeName) {
    case Routes.OrderList:
    case Routes.OrderDetails:
    case Routes.ShipmentDetails:
      return { icon: <ClipboardIcon size={ICON_SIZE} />, message: 'order.message.loginRequired' };
    case Routes.FavouriteList:
      return { icon: <HeartIcon size={ICON_SIZE} />, message: 'favourites.message.loginRequired' };
    case Routes.PrivacySettings:
      return { icon: <ProfileIcon size={ICON_SIZE} />, message: 'privacy.loginRequired' };
    case Routes.BankInfo:
    case Routes.RefundOptions:
      return { icon: <ProfileIcon size={ICON_SIZE} />, message: 'bankInfo.message.loginRequired' };
    case Routes.TmwRegistration:
    case Routes.MyDocumentsV2:
    case Routes.BusinessUpload:
      return { icon: <ProfileIcon size={ICON_SIZE} />, message: 'account.message.loginRequired' };
    default:
      return { icon: <ProfileIcon size={ICON_SIZE} />, message: 'account.message.createAccountToCheckout' };
  }
}

type Props = { navigation: NavigationProp<ParamListBase>; route: { name: string } };

/** Shown to visitors instead of a screen that needs an account. */
export function NoAccount({ navigation, route: { name } }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const zipcode = useAppSelector((state) => state.multiStore.zipCode);
  const { icon, message } = reasonFor(name);

  const trackClick = (authType: AuthType) =>
    dispatch(
      trackSDKEventAction(AnalyticsEvents.Onboarding.INITIAL_AUTH_BUTTON_CLICK, {
        authType,
        sourceEvent: name,
      }),
    );

  function logIn() {
    trackClick(AuthType.LOGIN);
    onPressLoginV2({ navigation, zipcode });
  }

  function createAccount() {
    trackClick(AuthType.SIGN_UP);
    dispatch(setPrevRouteAction(name));
    onPressCreateAccountV2({ navigation, zipcode });
  }

  return (
    <SafeAreaView style={styles.screen}>
      {name === Routes.NoAccount && (
        <IconButton
          {...spokenName(t('global.back'))}
          icon={<ChevronLeftIcon />}
          containerStyle={styles.back}
          onPress={() => navigation.goBack()}
        />
      )}
      <OnceIdentified>
        <View style={styles.reason}>
          <View style={styles.icon}>{icon}</View>
          <Text role="heading" style={fonts.style.tds_ui_font_heading_h1_semi}>
            {t(message)}
          </Text>
        </View>
        <View style={styles.buttons}>
          <Button title={t('account.button.login')} onPress={logIn} />
          <Button outline title={t('account.button.createAccount')} onPress={createAccount} />
        </View>
      </OnceIdentified>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.tds_global_color_white },
  back: { alignSelf: 'flex-start', padding: spaces.tds_global_space_16 },
  reason: {
    flex: 1,
    justifyContent: 'center',
    gap: spaces.tds_global_space_24,
    padding: spaces.tds_global_space_16,
  },
  // Aligns the icon with the text below. The pictures have an empty margin of this width.
  icon: { marginLeft: -spaces.tds_global_space_8 },
  buttons: { gap: spaces.tds_global_space_12, padding: spaces.tds_global_space_16 },
});
