import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { APP_ENABLE_SAVORO } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { openJoinOsteloLinkAction } from '@/features/app/actions';
import { selectDefaultCardWithPoints } from '@/features/membership/selectors';
import { selectIsHospitalityCustomer } from '../../selectors';

const VARIANTS = {
  academy: { image: 'vkaHappyIcon', title: 'more.vka.banner.title', description: 'more.vka.banner.des' },
  savoro: {
    image: 'savoroSquare',
    title: 'more.vka.banner.chefsTitle',
    description: 'more.vka.banner.chefsDes',
  },
} as const;

/**
 * Invites the customer to Savoro. If `APP_ENABLE_SAVORO` is off, invites hotels and restaurants to the "Tovak Ostelo Academy"
 * instead.
 */
export function JoinBanner() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const hasSavoro = useFeatureToggle(APP_ENABLE_SAVORO);
  const isHospitality = useAppSelector(selectIsHospitalityCustomer);
  const card = useAppSelector(selectDefaultCardWithPoints);
  if (!hasSavoro && !(isHospitality && card && !card.isVkaRegistered)) return null;
  const { image, title, description } = VARIANTS[hasSavoro ? 'savoro' : 'academy'];

  return (
    <View style={styles.banner}>
      <Image source={imageAssets[image]} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Text style={fonts.style.tds_ui_font_medium_bold}>{t(title)}</Text>
        <Text style={styles.description}>{t(description)}</Text>
        {!hasSavoro && <Text style={styles.promotion}>{t('more.vka.banner.promo')}</Text>}
        <Button
          small
          title={t('more.vka.banner.button')}
          icon={
            <Image
              source={imageAssets.externalLink}
              tintColor={colors.tds_global_color_white}
              style={styles.icon}
            />
          }
          style={styles.button}
          onPress={() => dispatch(openJoinOsteloLinkAction())}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    marginHorizontal: spaces.tds_global_space_16,
    marginTop: spaces.tds_global_space_8,
    padding: spaces.tds_global_space_12,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_12,
    borderColor: colors.tds_global_color_grey_20,
  },
  picture: { width: 80, height: 80, borderRadius: radius.tds_global_radius_8 },
  words: { flex: 1 },
  description: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_50 },
  promotion: { ...fonts.style.tds_ui_font_footnote_semi, color: colors.tds_global_color_red },
  button: { width: 120, height: 32, alignSelf: 'flex-end', marginTop: spaces.tds_global_space_8 },
  icon: { width: 14, height: 14 },
});
