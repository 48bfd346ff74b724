import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { TagStatus, TagStatusType } from '@/design/components/TagStatus';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { isTextKey } from '@/localisation/translator';
import { getPromotionTagStyle } from '../wording';

type Props = { label: string; id: string; color: string; backgroundColor: string; type?: TagStatusType };

export const Tag = ({ label, id, color, backgroundColor, type }: Props) => (
  <TagStatus
    label={label}
    type={type}
    accessibilityId={id}
    containerStyle={[styles.tag, { backgroundColor }]}
    textStyle={[fonts.style.tds_ui_font_caption_bold, { color }]}
  />
);

export function TieredTag() {
  const { t } = useTranslation();
  return (
    <Tag
      label={t('loyalty.pdpPromotion.tieredPromotion')}
      id="tiered_promotion"
      type={TagStatusType.INPROGRESS}
      color={colors.tds_global_color_brown}
      backgroundColor={colors.tds_global_color_yellow_5}
    />
  );
}

/** The tag of a promotion. If its `kind` has no translated text, shows `kind` itself. */
export function KindTag({ kind, id }: { kind: string; id?: string }) {
  const { t } = useTranslation();
  const { tagString, txtColor, bgColor } = getPromotionTagStyle(kind);
  const label = isTextKey(tagString) ? t(tagString) : kind;
  return <Tag label={label} id={id ?? label} color={txtColor} backgroundColor={bgColor} />;
}

const styles = StyleSheet.create({ tag: { marginTop: 0 } });
