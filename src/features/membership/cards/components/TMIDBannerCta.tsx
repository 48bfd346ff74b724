import { useTranslation } from 'react-i18next';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { imageAssets } from '@/design/images/imageAssets';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { useLanguage } from '@/localisation/locale';
import { ForNonMembers } from './ForNonMembers';

type Props = { onPress: () => void; containerStyle?: StyleProp<ViewStyle> };

/** Invites a customer without a card to become a member. */
export function TMIDBannerCta({ onPress, containerStyle }: Props) {
  const { t } = useTranslation();
  const isEnglish = useLanguage() === 'en';

  return (
    <ForNonMembers>
      <Pressable role="button" onPress={onPress} style={[styles.card, containerStyle]}>
        <View style={styles.words}>
          <Image source={imageAssets.tovakQorPointsLogo2} resizeMode="contain" style={styles.logo} />
          <Text style={fonts.style.tds_ui_font_medium_bold}>{t('more.unlock.title')}</Text>
          <Text style={styles.description}>{t('more.unlock.des')}</Text>
        </View>
        <View style={styles.pictures}>
          <Image
            source={isEnglish ? imageAssets.unlockPointsEN : imageAssets.unlockPointsTH}
            resizeMode="contain"
            style={styles.points}
          />
          <Image
            source={isEnglish ? imageAssets.unlockRewardsEN : imageAssets.unlockRewardsTH}
            resizeMode="contain"
            style={styles.rewards}
          />
        </View>
      </Pressable>
    </ForNonMembers>
  );
}

const styles = StyleSheet.create({
  card: {
    ...sharedStyles.shadow,
    elevation: 4,
    minHeight: 114,
    flexDirection: 'row',
    padding: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_12,
    backgroundColor: colors.new_unlock_member,
  },
  words: { flex: 1, justifyContent: 'center', gap: spaces.tds_global_space_2, zIndex: 1 },
  logo: { width: 110, height: 22 },
  description: { ...fonts.style.tds_ui_font_footnote_regular, color: colors.tds_global_color_grey_60 },
  pictures: { width: 120 },
  points: { position: 'absolute', top: -40, right: -18, width: 157, height: 92 },
  rewards: { position: 'absolute', top: 53, right: -27, width: 173, height: 75 },
});
