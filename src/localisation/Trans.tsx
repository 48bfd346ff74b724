import { cloneElement, type PropsWithChildren, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { ownValue } from '@/core/ownValue';
import { type TextKey, type TextValues, translator } from './translator';

const TAG_PAIR = /<(\w+)>(.*?)<\/\1>/s;
const PLACEHOLDER = /{{\s*(\w+)\s*}}/g;

type Props = {
  i18nKey: TextKey;
  values?: TextValues;
  /** The element that renders each tag, by the tag's name: `{ strong: <Text style={styles.bold} /> }`. */
  components: Record<string, ReactElement<PropsWithChildren>>;
};

/**
 * Renders a text that contains named tags. Use it inside a `Text`. The tags are parsed before the values are inserted, so a
 * shop name such as "A <3 B" or "</strong>" is displayed unchanged. Nested tags are not supported.
 */
export function Trans({ i18nKey, values = {}, components }: Props) {
  const { t } = useTranslation(undefined, { i18n: translator });
  const fill = (piece: string) =>
    piece.replace(PLACEHOLDER, (_, name: string) => String(ownValue(values, name) ?? ''));

  // The pieces repeat in this order: plain text, the name of a tag, the content of that tag.
  const pieces = t(i18nKey, { skipInterpolation: true }).split(TAG_PAIR);
  return pieces.map((piece, index) => {
    if (index % 3 === 1) return null;
    const element = index % 3 === 2 && ownValue(components, pieces[index - 1]);
    return element ? cloneElement(element, { key: index }, fill(piece)) : fill(piece);
  });
}
