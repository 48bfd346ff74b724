import { ProductHtmlCustomTags } from './tags';

export type Piece = { words: string; isBold: boolean };
export type Block = { tag: string; children: LabelNode[] };
/** A tag with its content, or the text between two tags. */
export type LabelNode = Block | Piece[];

const TOKEN = /<(\/?)(\w+)>|[^<]+|</g;

/** Removes extra spaces as HTML does: several spaces become one, and spaces at the start and end of a text disappear. */
function tidied(nodes: LabelNode[]): LabelNode[] {
  return nodes.flatMap((node): LabelNode[] => {
    if (!Array.isArray(node)) return [{ ...node, children: tidied(node.children) }];
    let text = ' ';
    const run = node.flatMap((piece) => {
      const words = text.endsWith(' ') ? piece.words.replace(/^ /, '') : piece.words;
      text += words;
      return words ? [{ ...piece, words }] : [];
    });
    const last = run.at(-1);
    if (last) last.words = last.words.replace(/ $/, '');
    return last ? [run.filter(({ words }) => words)] : [];
  });
}

/**
 * Parses a label: plain or bold text inside the service's own tags. Returns undefined if the tags are not nested correctly, or
 * if the label contains anything else, such as a list, a link, an attribute or an entity.
 */
export function parseLabel(html: string): LabelNode[] | undefined {
  const root: Block = { tag: '', children: [] };
  const open = [root];
  let isBold = false;

  for (const [token, isClosing, name] of html.matchAll(TOKEN)) {
    const parent = open.at(-1) ?? root;
    const tag = name?.toLowerCase();
    if (!tag) {
      if (/<|&[#\w]/.test(token)) return undefined;
      const piece = { words: token.replace(/[ \t\r\n]+/g, ' '), isBold };
      const before = parent.children.at(-1);
      if (Array.isArray(before)) before.push(piece);
      else parent.children.push([piece]);
    } else if (tag === 'b' && isBold === !!isClosing) isBold = !isBold;
    else if (isBold || !ProductHtmlCustomTags.includes(tag)) return undefined;
    else if (!isClosing) {
      const block = { tag, children: [] };
      parent.children.push(block);
      open.push(block);
    } else if (open.pop()?.tag !== tag) return undefined;
  }
  return open.length === 1 && !isBold ? tidied(root.children) : undefined;
}
