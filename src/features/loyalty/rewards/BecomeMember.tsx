import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ForNonMembers } from '@/features/membership/cards/components/ForNonMembers';
import { offerStyles } from '../components/offerStyles';
import { useMembershipSteps } from '../useMembershipSteps';

/** Shows customers without a default card the next step to get one: sign in, or activate the membership. */
export function BecomeMember() {
  const { t } = useTranslation();
  const { isLoggedIn, logIn, becomeMember } = useMembershipSteps();
  return (
    <ForNonMembers>
      <View testID="become_member" style={styles.row}>
        <Text style={styles.text}>{t('loyalty.become_member')}</Text>
        <Button
          small
          title={t(isLoggedIn ? 'loyalty.luckyDraw.activateMembership' : 'more.button.login')}
          onPress={isLoggedIn ? becomeMember : logIn}
        />
      </View>
    </ForNonMembers>
  );
}

const styles = StyleSheet.create({
  row: {
    ...offerStyles.spread,
    padding: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_yellow_5,
  },
  text: { ...fonts.style.tds_ui_font_medium_regular, flex: 1 },
});
