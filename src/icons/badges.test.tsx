/*
 * Checks single icons and logos against the values that each should render. Each test renders one
 * component, then reads props from the shared `screen` through three small helpers, so a helper
 * gives a result only after `render`. `root` and `imageStyle` expect exactly one `Svg` or `Image`
 * on the screen and throw otherwise.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { BrandLogo, BrandWordLogo } from '@/design/components/BrandLogo';
import { translator } from '@/localisation/translator';
import {
  DeliveryIconThirdPartyZiz,
  LeftTriangle,
  NotificationAlertDisable,
  PreOrderIcon,
  ProductPlaceholderSm,
  TierBronze,
  TimeClockIcon,
  WeightedFresh,
} from '.';

const root = () => screen.UNSAFE_getByType(Svg).props;
const imageStyle = () => screen.UNSAFE_getByType(Image).props.style;
const firstPath = () => screen.UNSAFE_getAllByType(Path)[0]?.props;

test('the weighted-fresh label follows the language, and only the English label can be resized', async () => {
  // The language is set before the first render, so the test does not depend on the language that
  // was active earlier.
  await translator.changeLanguage('en');
  render(<WeightedFresh width={264} height={36} />);
  // 264 × 36 is twice the `viewBox`, so the label is scaled by two and keeps its proportions.
  expect(root()).toMatchObject({ width: 264, height: 36, viewBox: '0 0 132 18' });

  // The label is already mounted and renders again when the language changes, so the change must
  // run inside `act`.
  await act(() => translator.changeLanguage('th'));
  expect(root()).toMatchObject({ width: 109, height: 18, viewBox: '0 0 109 18' });
});

// The first two rows follow the arithmetic of `insetBadge`, which ignores `size`: 32 − 32/8 = 28,
// and for 27 × 17 the margin is 27/8 = 3.375 on both axes, which leaves 23.625 × 13.625.
test.each([
  [<DeliveryIconThirdPartyZiz key="" size={16} />, 28, 28],
  [<DeliveryIconThirdPartyZiz key="" width={27} height={17} />, 23.625, 13.625],
  [<LeftTriangle key="" />, 7, 18],
  [<LeftTriangle key="" small />, 6, 13],
])('badge %# shows its image in the right size', (badge, width, height) => {
  render(badge);
  expect(imageStyle()).toEqual({ width, height });
});

test("the caller's style cannot change the size and alignment of an inset badge", () => {
  render(
    <PreOrderIcon width={12} height={12} style={{ width: 50, alignItems: 'flex-end', marginLeft: 3 }} />,
  );
  // In a style array the later entry wins. The badge puts its own box last, so 12 beats 50 and
  // `center` beats `flex-end`, while `marginLeft` has no rival and stays.
  expect(StyleSheet.flatten(screen.root.props.style)).toMatchObject({
    width: 12,
    alignItems: 'center',
    marginLeft: 3,
  });
});

test('a tier badge can be called as a plain function, with its size as text', () => {
  render(TierBronze({ size: '66' }));
  expect(root()).toMatchObject({ width: 66, height: 66 });
});

test('on the icon of a read message, `color` changes the disc, but not the bell', () => {
  render(<NotificationAlertDisable color="#ffffff" />);
  expect(screen.UNSAFE_getByType(Rect).props.fill).toBe('#ffffff');
  expect(firstPath()?.stroke).toBe('#000000');
});

test('the clock is black without a colour', () => {
  render(<TimeClockIcon />);
  expect(firstPath()?.stroke).toBe('#212124');
});

test('a placeholder accepts a stroke width of 0', () => {
  render(<ProductPlaceholderSm strokeWidth={0} />);
  // A value that replaces a placeholder becomes text, hence `Number`. Zero survives because the
  // defaults are applied with `??`, which replaces only null and undefined.
  expect(Number(firstPath()?.strokeWidth)).toBe(0);
});

test.each([
  [<BrandLogo key="" />, 128, 25.6, '#F22643'],
  [<BrandLogo key="" sizeLogo={90} color="#ffffff" />, 90, 18, '#ffffff'],
  [<BrandWordLogo key="" />, 171, 119.7, '#F22643'],
])('logo %# has the right size and colour', (logo, width, height, color) => {
  render(logo);
  // The heights are fractions of the width, such as 128 × 0.2 = 25.6, so they are compared with a
  // tolerance for rounding.
  expect(root()).toMatchObject({ width, height: expect.closeTo(height) });
  expect(screen.UNSAFE_getAllByType(Path).map(({ props }) => props.fill)).toContain(color);
});
