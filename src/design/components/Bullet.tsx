import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '../atoms/Text';
import { sharedStyles } from '../sharedStyles';
import { fonts } from '../tokens/fonts';
import { spaces } from '../tokens/spaces';

type Props = PropsWithChildren<{ style?: StyleProp<TextStyle> }>;

/** One item of a bulleted list. Its second and later lines are indented like the first one. */
export const Bullet = ({ children, style = fonts.style.tds_ui_font_medium_regular }: Props) => (
  <View style={styles.row}>
    <Text style={style}>•</Text>
    <Text style={[style, sharedStyles.flex1]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: spaces.tds_global_space_8 } });
