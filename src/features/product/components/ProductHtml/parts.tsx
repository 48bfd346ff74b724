/*
 * Holds the gradient text and the styles that both ways of rendering product HTML share, so that
 * they look alike.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { GradientText } from '@/design/atoms/GradientText';
import { colors } from '@/design/tokens/colors';

const BOTTOM_RIGHT = { x: 1, y: 1 };

export const GradientWords = ({ font, words }: { font?: TextStyle; words: string }) => (
  <GradientText colors={colors.tds_pink_to_yellow} end={BOTTOM_RIGHT} style={[font, tagStyles.hugging]}>
    {words}
  </GradientText>
);

/**
 * The automatic right margin takes up the free width beside the words.
 */
export const tagStyles = StyleSheet.create({
  icon: { height: 28, justifyContent: 'center' },
  shrinking: { flexShrink: 1 },
  hugging: { marginRight: 'auto' },
});
