import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ButtonWithText } from '@/design/atoms/ButtonWithText';
import { Text } from '@/design/atoms/Text';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ChevronRightSmIcon } from '@/icons/table/arrows';
import { TriggerTypeValue } from '@/tracking/events';

type Props = {
  title?: string | null;
  content: ReactNode;
  /** Called when "See all" is pressed. If undefined, the header has no "See all" button. */
  onPressButton?: (triggerType: typeof TriggerTypeValue.SeeAll) => void;
  /** Replaces `content` while `loading` is true. Without a skeleton, `content` is always shown. */
  contentSkeleton?: ReactNode;
  loading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  headerContainerStyle?: StyleProp<ViewStyle>;
  seeAllLabelStyle?: StyleProp<TextStyle>;
  rightIconColor?: string;
};

const HEADER_BONE = [
  { key: 'title', width: '35%', height: 20, marginVertical: spaces.tds_global_space_2 },
] as const;

export const HeaderSkeleton = () => (
  <CommonSkeletonPlaceholder layout={HEADER_BONE} containerStyle={styles.inset} />
);

/** A carousel or list with a title above it. The header has side margins of 16. `content` must set its own margins. */
export function Section({ content, contentSkeleton, loading, containerStyle, ...header }: Props) {
  const hasHeader = !!header.title || !!header.onPressButton;
  return (
    <View style={containerStyle}>
      {hasHeader && (loading ? <HeaderSkeleton /> : <Header {...header} />)}
      {loading && contentSkeleton ? contentSkeleton : content}
    </View>
  );
}

function Header({ title, onPressButton, ...look }: Omit<Props, 'content'>) {
  const { t } = useTranslation();
  return (
    <View style={[styles.inset, styles.header, look.headerContainerStyle]}>
      <Text role="heading" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {onPressButton && (
        <ButtonWithText
          label={t('global.seeAll')}
          labelStyle={look.seeAllLabelStyle}
          spacing={spaces.tds_global_space_4}
          rightIcon={<ChevronRightSmIcon size={12} color={look.rightIconColor} />}
          onPress={() => onPressButton(TriggerTypeValue.SeeAll)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: spaces.tds_global_space_16, marginBottom: spaces.tds_global_space_12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_8 },
  title: { ...fonts.style.tds_ui_font_body_semi, flex: 1, lineHeight: 24 },
});
