import { type ComponentRef, useRef } from 'react';
import type { TextProps } from 'react-native';
import { Text } from './Text';

type Props = Omit<TextProps, 'children'> & { children?: string };

const SCALES = [0.95, 0.9, 0.85, 0.8, 0.75, 0.7];

async function shrinkToFit(line: HTMLElement | null) {
  await document.fonts.ready;
  if (!line || line.scrollWidth <= line.clientWidth || line.dataset.shrunk) return;
  line.dataset.shrunk = 'true';
  const size = Number.parseFloat(getComputedStyle(line).fontSize);
  for (const scale of SCALES)
    if (line.scrollWidth > line.clientWidth) line.style.fontSize = `${size * scale}px`;
}

function Line(props: Props) {
  const line = useRef<ComponentRef<typeof Text>>(null);
  const fit = () => shrinkToFit(line.current as unknown as HTMLElement | null);
  return <Text numberOfLines={1} {...props} ref={line} onLayout={fit} />;
}

/** One line, which gets smaller before it is cut. The browser knows no `adjustsFontSizeToFit`. */
export const FittedLine = (props: Props) => <Line key={props.children} {...props} />;
