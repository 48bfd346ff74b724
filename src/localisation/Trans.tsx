import { cloneElement, type PropsWithChildren, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { ownValue } from '@/core/ownValue';
import { type TextKey, type TextValues, translator } from './translator';

const TAG_PAIR = /<(\w+)>(.*?)<\/\1>/s;
const PLACEHOLDER = /{{\s*(\w+)\s*}}/g;

type Props = {
  i18nKey: TextKey;
  values?: TextValues;
  /** The element that draws each named tag: `{ strong: <Text style={styles.bold} /> }`. */
  components: Record<string, ReactElement<PropsWithChildren>>;
};

/**
 * A text with named tags, to be put inside a `Text`. The tags are read before the values go in, so a
 * shop called "A <3 B" or "</strong>" is shown as it is. Tags do not nest.
 */
export function Trans({ i18nKey, values = {}, components }: Props) {
  const { t } = useTranslation(undefined, { i18n: translator });
  const fill = (piece: string) =>
    piece.replace(PLACEHOLDER, (_, name: string) => String(ownValue(values, name) ?? ''));

  // Plain text, a tag's name and that tag's content take turns.
  const pieces = t(i18nKey, { skipInterpolation: true }).split(TAG_PAIR);
  return pieces.map((piece, index) => {
    if (index % 3 === 1) return null;
    const element = index % 3 === 2 && ownValue(components, pieces[index - 1]);
    return element ? cloneElement(element, { key: index }, fill(piece)) : fill(piece);
  });
}
