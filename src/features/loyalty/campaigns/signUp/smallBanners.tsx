/*
 * Shows two variants of a sign-up banner that share the layout and the close behaviour of `Panel`.
 * Each variant passes its picture, its texts and an `AcceptButton`, and hands `onClose` and
 * `containerStyle` through unchanged. Closing is local state of `Panel`, so a caller that must
 * remember it has to do so in `onClose`. Accepting calls `onAccept` only and leaves the banner
 * open.
 */
import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Image,
  type ImageRequireSource,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { CloseIcon } from '@/icons';
import { OneStretchText } from '../../components/OneStretchText';
import { UploadedImage } from '../../components/UploadedImage';
import type { CampaignRegistration } from '../../types';

type Choices = { onAccept: () => void; onClose?: () => void; containerStyle?: StyleProp<ViewStyle> };
/**
 * `onAccept` is left out because `action` arrives as a finished element with its own handler.
 */
type PanelProps = PropsWithChildren<
  Omit<Choices, 'onAccept'> & { picture: ReactNode; action: ReactNode; closeSize?: number }
>;

const LOGO_SIZE = 48;

/** A banner with a close button. Once closed, it stays hidden until it is mounted again. */
export function Panel({ picture, children, action, closeSize = 16, onClose, containerStyle }: PanelProps) {
  const { t } = useTranslation();
  // Both hooks run before the early return, because React needs the same hooks in the same order
  // on each render.
  const [isOpen, setOpen] = useState(true);
  if (!isOpen) return null;

  // The caller is told first, then the banner hides itself, with or without an `onClose`.
  function close() {
    onClose?.();
    setOpen(false);
  }

  return (
    <View testID="campaign_sign_up_banner" style={[styles.panel, containerStyle]}>
      <View style={styles.row}>
        {picture}
        <View style={styles.words}>{children}</View>
        <IconButton
          aria-label={t('screens.close')}
          icon={<CloseIcon size={closeSize} />}
          containerStyle={styles.close}
          onPress={close}
        />
      </View>
      {action}
    </View>
  );
}

/**
 * The arrow function drops the press event, so `onPress` is called without arguments.
 */
const AcceptButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Button
    outline
    title={title}
    onPress={() => onPress()}
    style={styles.button}
    textStyle={styles.buttonTitle}
  />
);

export type Described = Choices & { description: string; isVisible: boolean };

export function CampaignSignUpSmallBannerV3({
  description,
  buttonTitle,
  logoPath,
  isVisible,
  onAccept,
  ...panel
}: Described & { buttonTitle: string; logoPath: ImageRequireSource }) {
  // Returning null here unmounts `Panel` and discards its state. A banner that was closed is
  // therefore open again when `isVisible` goes from false back to true.
  if (!isVisible) return null;
  return (
    <Panel
      {...panel}
      picture={<Image source={logoPath} resizeMode="contain" style={styles.logo} />}
      action={<AcceptButton title={buttonTitle} onPress={onAccept} />}
    >
      <OneStretchText style={fonts.style.tds_ui_font_footnote_regular}>{description}</OneStretchText>
    </Panel>
  );
}

/**
 * Has no `isVisible`, so the caller decides whether to render it. The picture is looked up by
 * `iconURL` instead of coming from a bundled image.
 */
export const CampaignSignUpCard = ({
  campaignDetails: { title, cardDesc, iconURL, cta },
  onAccept,
  ...panel
}: Choices & { campaignDetails: CampaignRegistration }) => (
  <Panel
    {...panel}
    picture={<UploadedImage name={iconURL} width={LOGO_SIZE} height={LOGO_SIZE} />}
    action={<AcceptButton title={cta} onPress={onAccept} />}
  >
    <Text style={fonts.style.tds_ui_font_footnote_bold}>{title}</Text>
    <Text style={fonts.style.tds_ui_font_footnote_regular}>{cardDesc}</Text>
  </Panel>
);

/**
 * `words` takes the width left in the row, which pushes the close button to the edge, and `close`
 * overrides the row's centring to keep that button at the top.
 */
const styles = StyleSheet.create({
  panel: {
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_12,
    borderWidth: 1,
    borderColor: colors.tds_global_color_yellow_20,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_orange_80,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_12 },
  words: { flex: 1 },
  logo: { width: LOGO_SIZE, height: LOGO_SIZE },
  close: { alignSelf: 'flex-start' },
  button: { height: spaces.tds_global_space_36, backgroundColor: colors.tds_global_opacity_0 },
  buttonTitle: { ...fonts.style.tds_ui_font_footnote_bold, color: colors.tds_global_color_red },
});
