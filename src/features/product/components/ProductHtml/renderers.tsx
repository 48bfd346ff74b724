/*
 * Provides the renderers that the HTML library calls for the icon, box and special tags. Most are
 * built from the tables in `tags`, one for each row. Tags that only change the font have no
 * renderer here, because their style comes from `tagsStyles`.
 */
import { type CustomBlockRenderer, type TNode, TNodeChildrenRenderer } from '@native-html/render';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { OfferToCarryIcon } from '@/icons';
import { GradientWords, tagStyles } from './parts';
import { BOX_TAGS, ICON_TAGS } from './tags';

type TextPiece = { words: string; font: TextStyle };

/** Returns the texts inside a tag, each with the font that it inherits. */
const textsOf = (node: TNode): TextPiece[] =>
  node.type === 'text'
    ? [{ words: node.data, font: node.styles.nativeTextFlow }]
    : node.children.flatMap(textsOf);

/**
 * The outer call binds one table row. The inner component ignores its props, so content inside an
 * icon tag is not shown.
 */
const iconRenderer =
  ([Icon, size]: (typeof ICON_TAGS)[string]): CustomBlockRenderer =>
  () => (
    <View style={tagStyles.icon}>
      <Icon {...size} />
    </View>
  );

/**
 * `box` comes last, so the style of the tag wins over the inherited one.
 */
const boxRenderer =
  (box: ViewStyle): CustomBlockRenderer =>
  ({ TDefaultRenderer, ...props }) => (
    <TDefaultRenderer
      {...props}
      style={[props.style, !holdsOnlyIcons(props.tnode) && tagStyles.shrinking, box]}
    >
      <TNodeChildrenRenderer tnode={props.tnode} />
    </TDefaultRenderer>
  );

/**
 * Also true for an empty box. Such a box gets no `flexShrink`, so a long text beside it in a row
 * cannot squeeze the icon.
 */
const holdsOnlyIcons = (node: TNode) => textsOf(node).length === 0;

const GradientRenderer: CustomBlockRenderer = ({ tnode }) => {
  // The gradient takes a single string, so the font of the first text applies to all of them.
  const texts = textsOf(tnode);
  return <GradientWords font={texts[0]?.font} words={texts.map(({ words }) => words).join('')} />;
};

const EllipsisRenderer: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => (
  <TDefaultRenderer {...props} style={[props.style, tagStyles.shrinking]}>
    {props.tnode.children.map((child) => {
      // Each child becomes one line of its own. The outer text cuts it off, and the inner texts
      // keep their own fonts, such as bold.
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
