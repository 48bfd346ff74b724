import { type CustomBlockRenderer, type TNode, TNodeChildrenRenderer } from '@native-html/render';
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { GradientText } from '@/design/atoms/GradientText';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { OfferToCarryIcon } from '@/icons';
import { BOX_TAGS, ICON_TAGS } from './tags';

const BOTTOM_RIGHT = { x: 1, y: 1 };

type TextPiece = { words: string; font: TextStyle };

/** The texts below a tag, each in the font that the tags around it give it. */
const textsOf = (node: TNode): TextPiece[] =>
  node.type === 'text'
    ? [{ words: node.data, font: node.styles.nativeTextFlow }]
    : node.children.flatMap(textsOf);

const iconRenderer =
  ([Icon, size]: (typeof ICON_TAGS)[string]): CustomBlockRenderer =>
  () => (
    <View style={styles.icon}>
      <Icon {...size} />
    </View>
  );

const boxRenderer =
  (box: ViewStyle): CustomBlockRenderer =>
  ({ TDefaultRenderer, ...props }) => (
    <TDefaultRenderer {...props} style={[props.style, !holdsOnlyIcons(props.tnode) && styles.shrinking, box]}>
      <TNodeChildrenRenderer tnode={props.tnode} />
    </TDefaultRenderer>
  );

const holdsOnlyIcons = (node: TNode) => textsOf(node).length === 0;

const GradientRenderer: CustomBlockRenderer = ({ tnode }) => {
  const texts = textsOf(tnode);
  return (
    <GradientText
      colors={colors.tds_pink_to_yellow}
      end={BOTTOM_RIGHT}
      style={[texts[0]?.font, styles.hugging]}
    >
      {texts.map(({ words }) => words).join('')}
    </GradientText>
  );
};

const EllipsisRenderer: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => (
  <TDefaultRenderer {...props} style={[props.style, styles.shrinking]}>
    {props.tnode.children.map((child) => {
      const texts = textsOf(child);
      return (
        <Text key={child.nodeIndex} numberOfLines={1} style={texts[0]?.font}>
          {texts.map(({ words, font }, position) => (
            <Text key={position} style={font}>
              {words}
            </Text>
          ))}
        </Text>
      );
    })}
  </TDefaultRenderer>
);

const renderersOf = <Row,>(tags: Record<string, Row>, build: (row: Row) => CustomBlockRenderer) =>
  Object.fromEntries(Object.entries(tags).map(([tag, row]) => [tag, build(row)]));

export const ProductHtmlRenders: Record<string, CustomBlockRenderer> = {
  ...renderersOf(ICON_TAGS, iconRenderer),
  ...renderersOf(BOX_TAGS, boxRenderer),
  offertocarryproduct: () => <OfferToCarryIcon width={14} height={14} />,
  gradienttext: GradientRenderer,
  ellipsistext: EllipsisRenderer,
};

const styles = StyleSheet.create({
  icon: { height: 28, justifyContent: 'center' },
  shrinking: { flexShrink: 1 },
  hugging: { marginRight: 'auto' },
});
