import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { CentredText } from '@/design/atoms/CentredText';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { IconButton } from '@/design/components/IconButton';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { CloseIcon } from '@/icons';
import { orderStyles } from '../orderStyles';
import { FACES } from './ratings';

const Card = ({ children }: PropsWithChildren) => (
  <View style={styles.veil}>
    <View style={styles.card}>{children}</View>
  </View>
);

export function FeedbackCloseButton({ size, onPress }: { size: number; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <IconButton
      accessibilityId="order_feedback_rating_close_btn"
      aria-label={t('screens.close')}
      icon={<CloseIcon size={size} />}
      containerStyle={styles.close}
      onPress={() => onPress()}
    />
  );
}

type OverallProps = { onModalClose: () => void; onRatingChange: (level: number) => void };

export function OverAllFeedbackModal({ onModalClose, onRatingChange }: OverallProps) {
  const { t } = useTranslation();
  return (
    <Card>
      <Image source={imageAssets.overAllFeedback} resizeMode="contain" style={styles.question} />
      <Text role="heading" style={styles.title}>
        {t('postPurchaseFeedback.feedback.title')}
      </Text>
      <View style={styles.faces}>
        {FACES.map(({ name, picture }, place) => (
          <Pressable
            key={name}
            role="button"
            testID={`order_feedback_${name}`}
            style={styles.face}
            onPress={() => onRatingChange(place + 1)}
          >
            <Image source={imageAssets[picture]} style={styles.facePicture} />
            <Text style={[fonts.style.tds_ui_font_caption_regular, orderStyles.centred]}>
              {t(`postPurchaseFeedback.feedback.options.${name}`)}
            </Text>
          </Pressable>
        ))}
      </View>
      <FeedbackCloseButton size={20} onPress={onModalClose} />
    </Card>
  );
}

export function FeedbackSubmittedModal({ onModalClose }: { onModalClose: () => void }) {
  const { t } = useTranslation();
  return (
    <Card>
      <Image source={imageAssets.thankYouForFeedback} resizeMode="contain" style={styles.thanks} />
      <Text role="heading" style={styles.title}>
        {t('postPurchaseFeedback.feedbackSubmitted.title')}
      </Text>
      <CentredText style={styles.subtitle}>
        {t('postPurchaseFeedback.feedbackSubmitted.subtitle')}
      </CentredText>
      <Button
        small
        title={t('postPurchaseFeedback.feedbackSubmitted.close')}
        style={styles.done}
        onPress={() => onModalClose()}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.withOpacity(colors.tds_global_color_black, 0.2),
  },
  card: {
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    width: '92%',
    maxWidth: 400,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_24,
    borderRadius: radius.tds_global_radius_12,
    backgroundColor: colors.tds_global_color_white,
  },
  close: { position: 'absolute', top: spaces.tds_global_space_12, right: spaces.tds_global_space_12 },
  question: { width: '100%', height: 103 },
  thanks: { width: '100%', height: 130 },
  title: { ...fonts.style.tds_ui_font_heading_bold, textAlign: 'center' },
  subtitle: {
    ...fonts.style.tds_ui_font_medium_regular,
    color: colors.tds_global_color_grey_50,
  },
  faces: { flexDirection: 'row', alignSelf: 'stretch', marginTop: spaces.tds_global_space_4 },
  face: { flex: 1, alignItems: 'center', gap: spaces.tds_global_space_6 },
  facePicture: { width: 32, height: 32 },
  done: { minWidth: 140, marginTop: spaces.tds_global_space_4 },
});
