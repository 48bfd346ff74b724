import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import type { TextKey } from '@/localisation/translator';
import { orderStyles } from '../orderStyles';
import { FACES, type FeedbackType, getSelectedOptions, moodOf, TAGS, type Verdict } from './ratings';

/** Enlarges the touch area of the faces and chips, which are not high enough for a fingertip. */
const REACH = { top: 5, bottom: 5 };

type Props = { feedbackType: FeedbackType; verdict: Verdict; onChange: (verdict: Verdict) => void };

export function OrderRatingSection({
  feedbackType,
  verdict: { rating, comments: selectedOptions },
  onChange,
}: Props) {
  const { t } = useTranslation();
  const texts = `postPurchaseFeedback.detailFeedback.${feedbackType}` as const;
  const mood = moodOf(rating);
  const onOptionSelect = (tag: string) =>
    onChange({ rating, comments: getSelectedOptions(selectedOptions, tag) });

  return (
    <View testID={`order_feedback_${feedbackType}`} style={styles.section}>
      <View style={orderStyles.spread}>
        <Text style={[fonts.style.tds_ui_font_body_semi, orderStyles.shrinks]}>{t(`${texts}.title`)}</Text>
        <OrderRatings
          selectedRating={rating}
          onRatingChange={(level) => onChange({ rating: level, comments: [] })}
        />
      </View>
      <Text style={orderStyles.note}>{t(`${texts}.${mood}Subtitle`)}</Text>
      <View style={styles.chips}>
        {TAGS[feedbackType][mood].map((tag) => (
          <FeedbackChip
            key={tag}
            title={t(`${texts}.options.${tag}` as TextKey)}
            isActive={selectedOptions.includes(tag)}
            onPress={() => onOptionSelect(tag)}
          />
        ))}
      </View>
    </View>
  );
}

export function OrderRatings({
  selectedRating,
  onRatingChange,
}: {
  selectedRating: number;
  onRatingChange: (level: number) => void;
}) {
  const { t } = useTranslation();
  return (
    <View role="radiogroup" style={styles.faces}>
      {FACES.map(({ name, picture }, place) => (
        <Pressable
          key={name}
          role="radio"
          aria-checked={selectedRating === place + 1}
          aria-label={t(`postPurchaseFeedback.feedback.options.${name}`)}
          hitSlop={REACH}
          style={[styles.face, selectedRating !== place + 1 && styles.faded]}
          onPress={() => onRatingChange(place + 1)}
        >
          <Image source={imageAssets[picture]} style={styles.picture} />
        </Pressable>
      ))}
    </View>
  );
}

export function FeedbackChip({
  title,
  isActive,
  onPress,
}: {
  title: string;
  isActive: boolean;
  onPress: () => void;
}) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isActive}
      hitSlop={REACH}
      style={[styles.chip, isActive && styles.activeChip]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.chipText, isActive && styles.activeText]}>
        {title}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  section: { gap: spaces.tds_global_space_8 },
  faces: { flexDirection: 'row' },
  face: { padding: spaces.tds_global_space_5 },
  faded: { opacity: 0.35 },
  picture: { width: 24, height: 24 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.tds_global_space_8 },
  chip: {
    maxWidth: '100%',
    paddingHorizontal: spaces.tds_global_space_12,
    paddingVertical: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_20,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  activeChip: { backgroundColor: colors.tds_global_color_grey_40 },
  chipText: { ...fonts.style.tds_ui_font_subText_regular, color: colors.tds_global_color_black_100 },
  activeText: { color: colors.tds_global_color_white },
});
