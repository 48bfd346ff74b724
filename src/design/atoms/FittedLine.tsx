import { type ComponentRef, useRef } from 'react';
import type { TextProps } from 'react-native';
import { Text } from './Text';

const SCALES = [0.95, 0.9, 0.85, 0.8, 0.75, 0.7];

async function shrinkToFit(line: HTMLElement | null) {
  await document.fonts.ready;
  if (!line || line.scrollWidth <= line.clientWidth || line.dataset.shrunk) return;
  line.dataset.shrunk = 'true';
  const size = Number.parseFloat(getComputedStyle(line).fontSize);
  for (const scale of SCALES)
    if (line.scrollWidth > line.clientWidth) line.style.fontSize = `${size * scale}px`;
}

function Line(props: TextProps) {
  const line = useRef<ComponentRef<typeof Text>>(null);
  const fit = () => shrinkToFit(line.current as unknown as HTMLElement | null);
  return <Text numberOfLines={1} {...props} ref={line} onLayout={fit} />;
}

/**
 * One line of text. If the text is too long, its font shrinks before the text is cut off. Browsers do not support
 * `adjustsFontSizeToFit`, so `Line` measures the text itself. The `key` makes `Line` measure again when the text changes. A
 * nested text with its own font size does not shrink.
 */
export const FittedLine = (props: TextProps) => <Line key={String(props.children)} {...props} />;
