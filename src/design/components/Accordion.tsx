import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MinusIcon, PlusIcon } from '@/icons';
import { spokenName } from '../accessibility';
import { Text } from '../atoms/Text';
import { fonts } from '../tokens/fonts';
import { spaces } from '../tokens/spaces';
import { DisclosedContent } from './DisclosedContent';
import { IconButton } from './IconButton';

export const EXPAND_BUTTON_ICON_SIZE = 16;

type Props = {
  title?: string;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

export function Accordion({ title, children, containerStyle, contentContainerStyle }: Props) {
  const [expanded, setExpanded] = useState(false);
  const Icon = expanded ? MinusIcon : PlusIcon;

  return (
    <View style={[styles.section, containerStyle]}>
      <View style={styles.header}>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        <IconButton
          {...(title && spokenName(title))}
          aria-expanded={expanded}
          icon={<Icon size={EXPAND_BUTTON_ICON_SIZE} />}
          containerStyle={styles.toggle}
          onPress={() => setExpanded(!expanded)}
        />
      </View>
      {expanded && <DisclosedContent style={contentContainerStyle}>{children}</DisclosedContent>}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: spaces.tds_global_space_24 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaces.tds_global_space_16,
  },
  // Padding enlarges the touch area, because browsers do not support `hitSlop`. The negative margin keeps the layout unchanged.
  toggle: { padding: spaces.tds_global_space_12, margin: -spaces.tds_global_space_12 },
  title: { ...fonts.style.tds_ui_font_heading_h3_semi, flexShrink: 1 },
});
