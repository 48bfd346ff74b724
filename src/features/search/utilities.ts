import { Dimensions } from 'react-native';
import { LOCALE } from '@/localisation/language';
import { currentLanguage } from '@/localisation/translator';
import type { SearchResponse } from './types';

const BASE_WIDTH = 375;

const ANIMATED_PLACEHOLDER = {
  en: ['Mama', "Lay's", 'Coffee', 'Candy', 'Sugar', 'Granulated Sugar', 'Chocolate'],
  th: ['มาม่า', 'เลย์', 'กาแฟ', 'ลูกอม', 'น้ำตาล', 'น้ำตาลทราย', 'ช็อคโกแลต'],
};

export function getAutoScrollingKeywords(keywords: string[], language = currentLanguage()) {
  if (keywords.length > 0) return keywords;
  return language === LOCALE.TH ? ANIMATED_PLACEHOLDER.th : ANIMATED_PLACEHOLDER.en;
}

export function scale(size: number) {
  const { width, height } = Dimensions.get('window');
  return (Math.min(width, height) / BASE_WIDTH) * size;
}

export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;

export const dehyphenateLabel = (label: string) => label.replaceAll('-', ' ');

/** Whether the service corrected the typed text. */
export function getAutoCorrection(reply: SearchResponse | undefined, searchValue?: string) {
  const corrected = reply?.request_params?.autocorrectedQuery;
  return !!corrected && corrected.toLowerCase() !== searchValue?.toLowerCase();
}

export const isAnySelected = (values: readonly string[] = [], options: readonly { value: string }[] = []) =>
  options.some(({ value }) => values.includes(value));

/** Splits a text into highlighted and normal pieces. */
export function parseHighlightedAttribute(text = '', preTag = '<mark>', postTag = '</mark>') {
  const [before = '', ...pieces] = text.split(preTag);
  const parts = pieces.flatMap((piece, index) => {
    if (preTag === postTag) return [{ value: piece, isHighlighted: index % 2 === 0 }];
    const [marked = '', after = ''] = piece.split(postTag);
    return [
      { value: marked, isHighlighted: true },
      { value: after, isHighlighted: false },
    ];
  });
  return [{ value: before, isHighlighted: false }, ...parts].filter(({ value }) => value !== '');
}
