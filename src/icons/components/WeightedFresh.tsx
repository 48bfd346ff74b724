import { LOCALE, useLanguage } from '@/localisation/locale';
import type { IconProps } from '../builders/types';
import { vector } from '../builders/vector';
import { weightedFresh, weightedFreshThai } from '../drawings/marks.generated';

const English = vector({ drawing: weightedFresh, width: 132, height: 18 });
const Thai = vector({ drawing: weightedFreshThai, width: 109, height: 18 });

/** The label of weighed fresh products. The Thai label has a fixed size: `width` and `height` change only the English label. */
export function WeightedFresh({ width, height, ...further }: IconProps) {
  const language = useLanguage();
  return language === LOCALE.TH ? (
    <Thai {...further} />
  ) : (
    <English {...further} width={width} height={height} />
  );
}
