import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CentredText } from '@/design/atoms/CentredText';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { imageAssets } from '@/design/images/imageAssets';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import type { TextKey } from '@/localisation/translator';

export type PopupProps = {
  isVisible: boolean;
  /** Called when the customer closes the pop-up without a choice. */
  onClose: () => void;
  onConfirm: () => void;
};

type Props = PopupProps & {
  /** The pop-up's minimum height, as a share of the window's height. */
  share: number;
  picture: keyof typeof imageAssets;
  title: TextKey;
  subtitle?: TextKey;
  bullets?: TextKey[];
  footnote?: ReactNode;
  confirmTitle: TextKey;
  rejectTitle?: TextKey;
  /** The default is `onClose`. */
  onReject?: () => void;
};

const ignore = () => undefined;

/** A pop-up with a picture, some text and one or two buttons. */
export function PictureSheet({ isVisible, onClose, onConfirm, onReject = onClose, ...content }: Props) {
  const { t } = useTranslation();
  const minHeight = useWindowDimensions().height * content.share;

  return (
    <BottomSheet
      visible={isVisible}
      onClose={ignore}
      onDismiss={onClose}
      dragFromTopOnly
      showCloseIcon
      containerStyle={{ minHeight }}
      contentStyle={styles.sheet}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={imageAssets[content.picture]} resizeMode="contain" style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {t(content.title)}
        </Text>
        {content.subtitle && <CentredText style={styles.subtitle}>{t(content.subtitle)}</CentredText>}
        <View style={styles.bullets}>
          {content.bullets?.map((bullet) => (
            <View key={bullet} style={styles.bullet}>
              <Text style={fonts.style.tds_ui_font_body_regular}>{'•  '}</Text>
              <Text style={styles.bulletText}>{t(bullet)}</Text>
            </View>
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        {content.footnote}
        <Button title={t(content.confirmTitle)} textStyle={styles.bold} onPress={() => onConfirm()} />
        {content.rejectTitle && (
          <Button outline title={t(content.rejectTitle)} textStyle={styles.bold} onPress={() => onReject()} />
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { flexGrow: 1 },
  content: { flexGrow: 1, justifyContent: 'center', gap: spaces.tds_global_space_12 },
  picture: { width: 120, height: 120, alignSelf: 'center' },
  title: { ...fonts.style.tds_ui_font_heading_h2_bold, textAlign: 'center' },
  subtitle: fonts.style.tds_ui_font_body_regular,
  bullets: { gap: spaces.tds_global_space_4, paddingHorizontal: spaces.tds_global_space_8 },
  bullet: { flexDirection: 'row' },
  bulletText: { ...fonts.style.tds_ui_font_body_regular, flex: 1 },
  footer: { gap: spaces.tds_global_space_16, paddingTop: spaces.tds_global_space_16 },
  bold: { fontFamily: fonts.family.notoSans.bold },
});
