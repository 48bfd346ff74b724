import type { ReactElement, ReactNode } from 'react';
import { type TextStyle, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { OfferToCarryIcon } from '@/icons';
import { type LabelNode, type Piece, parseLabel } from './parseLabel';
import { GradientWords, tagStyles } from './parts';
import { BOLD, BOX_TAGS, ICON_TAGS, TEXT_TAGS } from './tags';

/**
 * The settings that a node inherits from the tags that contain it. If `isInRow` is true, each tag is rendered in a separate
 * `View`.
 */
type Setting = { font: TextStyle; numberOfLines?: number; isInRow?: boolean };

const PLAIN: Setting = { font: { fontSize: 14, color: colors.tds_global_color_black } };

const piecesOf = (nodes: LabelNode[]): Piece[] =>
  nodes.flatMap((node) => (Array.isArray(node) ? node : piecesOf(node.children)));

/** Returns the font of the first text inside a tag. */
function firstFont([node]: LabelNode[], font: TextStyle): TextStyle {
  if (!node) return font;
  if (Array.isArray(node)) return node[0]?.isBold ? { ...font, ...BOLD } : font;
  return firstFont(node.children, { ...font, ...TEXT_TAGS[node.tag] });
}

function drawRun(run: Piece[], { font, numberOfLines }: Setting, key: number) {
  const [only] = run.length === 1 ? run : [];
  return (
    <Text key={key} numberOfLines={numberOfLines} style={[font, only?.isBold && BOLD]}>
      {only?.words ??
        run.map(({ words, isBold }, position) => (
          <Text key={position} style={isBold && BOLD}>
            {words}
          </Text>
        ))}
    </Text>
  );
}

function draw(nodes: LabelNode[], setting: Setting): ReactNode[] {
  return nodes.flatMap((node, key): ReactNode => {
    if (Array.isArray(node)) return drawRun(node, setting, key);
    const { tag, children } = node;

    const [Icon, size] = ICON_TAGS[tag] ?? [];
    if (Icon)
      return (
        <View key={key} style={tagStyles.icon}>
          <Icon {...size} />
        </View>
      );
    if (tag === 'offertocarryproduct') return <OfferToCarryIcon key={key} width={14} height={14} />;

    const words = piecesOf(children).map((piece) => piece.words);
    if (tag === 'gradienttext')
      return <GradientWords key={key} font={firstFont(children, setting.font)} words={words.join('')} />;

    const box = BOX_TAGS[tag];
    const content = draw(children, {
      font: { ...setting.font, ...TEXT_TAGS[tag] },
      numberOfLines: tag === 'ellipsistext' ? 1 : setting.numberOfLines,
      isInRow: box?.flexDirection === 'row',
    });
    if (!box && nodes.length === 1 && !setting.isInRow) return content;
    return (
      <View key={key} style={[(!box || words.length > 0) && tagStyles.shrinking, box]}>
        {content}
      </View>
    );
  });
}

/**
 * Creates a function that renders simple labels as plain views. For all other HTML, the function returns undefined. The
 * function caches the element of each label: if a recycled card gets the same element again, React skips the render.
 */
export function createLabelDrawer() {
  const drawn = new Map<string, ReactElement | undefined>();
  return (html: string) => {
    if (!drawn.has(html)) {
      const nodes = parseLabel(html);
      drawn.set(html, nodes && <View>{draw(nodes, PLAIN)}</View>);
    }
    return drawn.get(html);
  };
}
