import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CentredText } from '@/design/atoms/CentredText';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { CampaignRules } from '../components/CampaignRules';

type Props = PropsWithChildren<{
  banner: ReactNode;
  title?: string;
  description?: string;
  highlightsTitle?: string;
  /** The rules as HTML. */
  rules?: string;
  buttonTitle: string;
  onConfirm: () => void;
}>;

/** The layout of the first step of a sign-up. `children` are the campaign's highlights. */
export const DetailsPage = ({ children, onConfirm, ...page }: Props) => (
  <>
    <ScrollView showsVerticalScrollIndicator={false} style={sharedStyles.flex1}>
      {page.banner}
      <View style={[styles.block, sharedStyles.divider]}>
        <Text role="heading" style={styles.heading}>
          {page.title}
        </Text>
        <CentredText style={styles.description}>{page.description}</CentredText>
      </View>
      <View style={[styles.highlights, sharedStyles.divider]}>
        <Text role="heading" style={styles.heading}>
          {page.highlightsTitle}
        </Text>
        {children}
      </View>
      <View style={styles.block}>
        <CampaignRules html={page.rules ?? ''} />
      </View>
    </ScrollView>
    <View style={[styles.footer, sharedStyles.dividerTop, sharedStyles.shadowTabBar]}>
      <Button title={page.buttonTitle} onPress={() => onConfirm()} />
    </View>
  </>
);

const styles = StyleSheet.create({
  block: { gap: spaces.tds_global_space_8, padding: spaces.tds_global_space_16 },
  highlights: { gap: spaces.tds_global_space_16, paddingVertical: spaces.tds_global_space_16 },
  heading: { ...fonts.style.tds_ui_font_heading_bold, textAlign: 'center' },
  description: {
    ...fonts.style.tds_ui_font_medium_regular,
    color: colors.tds_global_color_black,
  },
  footer: { padding: spaces.tds_global_space_16, backgroundColor: colors.tds_global_color_white },
});
