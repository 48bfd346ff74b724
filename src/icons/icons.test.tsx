/*
 * Checks the icons of the index by rendering them and reading back the props of the resulting
 * tree. `show` renders an icon by its name, and the helpers below it query the shared `screen`, so
 * they must run after a render. The first group applies the same checks to every exported icon.
 * The others use tables of sizes, colours and images for vector and picture icons, plus small
 * drawings made in the tests for ids, lazy creation and fitting.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, LinearGradient, Path } from 'react-native-svg';
import type { ImageKey } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { type IconProps, iconComponents as icons } from '.';
import { fitFrame } from './builders/fitFrame';
import { Picture } from './builders/picture';
import { Shapes } from './builders/Shapes';
import type { Drawing, IconComponent } from './builders/types';

import { vector } from './builders/vector';

type IconName = keyof typeof icons;

const {
  tds_global_color_black: black,
  tds_global_color_red_60: focused,
  tds_global_color_white: white,
} = colors;

function show(name: IconName, props: IconProps & { top?: number | null } = {}) {
  // The cast gives all icons one common props type, because some components accept props of their
  // own, such as `top`.
  const Icon = icons[name] as IconComponent;
  render(<Icon {...props} />);
}

const root = () => screen.UNSAFE_getByType(Svg).props;
const image = () => screen.UNSAFE_getByType(Image).props;
const outerStyle = () => StyleSheet.flatten(screen.root.props.style);
/**
 * Host elements, whose type is a string, are left out, so the props are read as the icon set them.
 * The result also includes the props of `Shapes` itself; they are an array and an object, so the
 * filters for text drop them.
 */
const shapeProps = () =>
  screen
    .UNSAFE_getByType(Shapes)
    .findAll(({ type }) => typeof type !== 'string')
    .map(({ props }) => props);
/**
 * The set removes repeats but keeps the order of first use, with `fill` before `stroke` in each
 * shape. The expected colours in the tables must follow this order.
 */
const paints = () =>
  [...new Set(shapeProps().flatMap(({ fill, stroke }) => [fill, stroke]))].filter(
    (paint) => typeof paint === 'string' && paint !== 'none',
  );

describe('the index', () => {
  test('exports each component under one name only', () => {
    // A component exported under two names is counted once in the set, so the sizes would differ.
    expect(new Set(Object.values(icons)).size).toBe(Object.keys(icons).length);
  });

  test.each(Object.keys(icons) as IconName[])('%s renders without props', (name) => {
    show(name);
    // An icon without an `Svg` is a picture, for which only the image source can be checked.
    if (!screen.UNSAFE_queryByType(Svg)) {
      expect(image().source).toBeTruthy();
      return;
    }
    const texts = shapeProps()
      .flatMap(Object.values)
      .filter((value) => typeof value === 'string');
    const ids = shapeProps().map(({ id }) => id);
    const links = texts.flatMap((text) => /^url\(#(.+)\)$/.exec(text)?.[1] ?? []);
    // The list equals `['none']` only if neither the root nor a shape has a paint, which means an
    // invisible icon.
    expect([root().fill, ...paints()]).not.toEqual(['none']);
    // Finds placeholders that got no value, and failed arithmetic such as `translate(NaN 0)`.
    expect(texts.filter((text) => /^(currentColor|undefined)$|var\(--|\bNaN\b/.test(text))).toEqual([]);
    // Ids and the links to them get their prefix separately. A link that matches no id would leave
    // a shape without its gradient, mask or clip path.
    expect(links.filter((link) => !ids.includes(link))).toEqual([]);
  });
});

describe('a vector icon', () => {
  // Rows with a `size` default take a missing side from it, so `InfoSmIcon` stays 16 high.
  // `TreeMenuIcon` has fixed sides and ignores `size`, a height of 0 is kept, and
  // `NextDayDelivery` is 89% as high as wide: 32 × 0.89 = 28.48.
  test.each<[IconName, IconProps, number, number, string | undefined]>([
    ['CloseIcon', { size: undefined, width: undefined }, 24, 24, '0 0 24 24'],
    ['CloseIcon', { size: '66' }, 66, 66, '0 0 24 24'],
    ['InfoSmIcon', { width: 40 }, 40, 16, '0 0 16 16'],
    ['WarningIconNew', { size: 24 }, 24, 24, undefined],
    ['RefundOptionsWarningIcon', {}, 16, 16, undefined],
    ['TreeMenuIcon', { size: 40 }, 16, 14, '0 0 16 14'],
    ['TovakPointExpireWarningIcon', { height: 0 }, 18, 0, undefined],
    ['LabelPromotionIcon', { size: 12 }, 24, 12, undefined],
    ['NextDayDelivery', { size: 32 }, 32, 28.48, '0 0 16 14'],
    ['ChevronRightIcon', { size: 8, width: 40 }, 8, 8, '0 0 12 12'],
  ])('%s with %j is %d × %d', (name, props, width, height, viewBox) => {
    show(name, props);
    expect(root()).toMatchObject({ width, height: expect.closeTo(height), viewBox });
  });

  // A caller's colour counts only where the icon has a default for it, so `Checkmark` stays green.
  // Images are looked up by the exact text of the colour: `#FFFFFF` gives the drawing of
  // `PlusIcon`, while the `white` token gives an image in the picture table below.
  test.each<[IconName, IconProps, string[]]>([
    ['CheckCircleFilledIcon', {}, [black, white]],
    ['CheckCircleFilledIcon', { color: 'red', fill: 'blue' }, ['red', 'blue']],
    ['AlertIcon', { color: 'red', backgroundColor: 'blue' }, ['blue', 'red']],
    ['TruckCircleIcon', { color: 'red', fill: 'blue' }, ['red', 'blue']],
    ['InfoIcon', { color: undefined }, ['#F26233', '#fff']],
    ['Checkmark', { color: 'red' }, [colors.tds_global_color_green]],
    ['StarOutlinedIcon', { color: black }, [white]],
    ['PlusIcon', { color: '#FFFFFF' }, ['#FFFFFF']],
  ])('%s with %j has the colours %j', (name, props, expected) => {
    show(name, props);
    expect(paints()).toEqual(expected);
  });

  test('passes `fill` to the `Svg` element, unless it is the second colour of the icon', () => {
    show('MultiListIcon', { fill: 'red' });
    expect(root().fill).toBe('red');
    show('CrossCircleIcon', { fill: 'red' });
    // This icon has its own default for `fill`, so the prop goes to the placeholders and is
    // removed from the root props.
    expect(root().fill).toBe('none');
  });

  test('lets the caller replace its identifier and handle presses', () => {
    show('ToastInfoIcon');
    expect(root().testID).toBe('toast_info');
    const onPress = jest.fn();
    show('ToastInfoIcon', { testID: 'hint', onPress });
    fireEvent.press(screen.getByTestId('hint'));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  test('resizes a disc with `size`, although the drawing has no `viewBox`', () => {
    show('SatisfiedCircleOutlinedIcon', { size: 80 });
    // `size` reaches the circle through placeholders, so the values are text: half of 80 is 40,
    // and the radius is 1 less.
    expect(screen.UNSAFE_getByType(Circle).props).toMatchObject({ cx: '40', cy: '40', r: '39' });
  });

  test('each use of a drawing has its own gradient, even if one icon uses the drawing twice or is called as a function', () => {
    const motif: Drawing = () => ({
      shapes: [
        ['linearGradient', { id: 'shine' }, ['stop', { stopColor: 'currentColor' }]],
        ['path', { d: 'M0 0h1v1z', fill: 'url(#shine)' }],
      ],
    });
    const drawing: Drawing = () => ({
      shapes: [
        ['drawing', {}, motif],
        ['g', {}, ['drawing', { color: 'blue' }, motif]],
      ],
    });
    const Badge = vector({ drawing, size: 24, color: 'red' });
    // Calling the icon outside a render works because the hook for the id prefix is in `Shapes`,
    // which runs only when React renders the element.
    const called: ReactElement = Badge();
    render(
      <>
        {called}
        <Badge />
      </>,
    );

    const ids = screen.UNSAFE_getAllByType(LinearGradient).map(({ props }) => props.id);
    // Two icons with two uses each make four gradients. The prefix holds the position in the tree,
    // such as `0-` for the first use and `1-0-` for the one inside the group.
    expect(new Set(ids).size).toBe(4);
    // Each use has one gradient and one path in the same order, so every path must link to the
    // gradient beside it.
    expect(screen.UNSAFE_getAllByType(Path).map(({ props }) => props.fill)).toEqual(
      ids.map((id) => `url(#${id})`),
    );
  });

  test('creates its shapes only when it renders', () => {
    const drawing = jest.fn(() => ({ shapes: [] }));
    const Icon = vector({ drawing, size: 24 });
    expect(drawing).not.toHaveBeenCalled();
    render(<Icon />);
    expect(drawing).toHaveBeenCalled();
  });

  // In the first row the scale is min(15/30, 20/20) = 0.5; the height becomes 10, and half of the
  // 10 units left over moves y from 2 to 7. In the second, the scale is 40/20 = 2 and the origin
  // 10,10 is shifted back by 20. Without a `viewBox`, only the position counts.
  test.each([
    ['0 0 30 20', { x: 1, y: 2, width: 15, height: 20 }, 'translate(1 7) scale(0.5)'],
    ['10 10 20 20', { height: 40 }, 'translate(-20 -20) scale(2)'],
    [undefined, { x: 3, width: 9 }, 'translate(3 0)'],
  ])('fits a drawing with the `viewBox` %s into %j', (frame, place, transform) => {
    expect(fitFrame(frame, place)).toBe(transform);
  });
});

describe('a picture icon', () => {
  // Which props count depends on the icon: `BasketFilledIcon` ignores `size`,
  // `BasketFilledSelectedIcon` ignores `width`. Some images differ in size from the requested
  // side: 16 becomes 15.5 for `PlusIcon`, and 18 becomes 20 for `ChevronDownSmIcon`.
  test.each<[IconName, IconProps, ImageKey, number, number]>([
    ['BasketFilledIcon', { size: 32 }, 'basketFilled', 24, 24],
    ['BasketFilledSelectedIcon', { width: 32 }, 'basketFilledSelected', 24, 24],
    ['ExpressShadowFlash', { width: '40' }, 'expressShadowFlash', 40, 72],
    ['TovakCoinIcon', { size: 40 }, 'tovakCoin', 37.5, 37.5],
    ['PlusIcon', {}, 'plusBlack', 23.5, 23.5],
    ['PlusIcon', { size: 16, width: 40, color: white }, 'plusWhite', 15.5, 15.5],
    ['ChevronDownSmIcon', { size: 18, color: white }, 'chevronDownSmWhite', 20, 20],
    ['TabBarTovproFilledIcon', { width: '30', color: focused }, 'tovakQorFilledRed', 30, 24],
  ])('%s with %j shows %s at %d × %d', (name, props, key, width, height) => {
    show(name, { ...props, style: { margin: 4 } });
    expect(screen.UNSAFE_getByType(Picture).props.image).toBe(key);
    expect(image().style).toEqual({ width, height });
    // The caller's style belongs to the view around the image and must not be mixed with the
    // image's own size.
    expect(outerStyle()).toEqual({ margin: 4 });
  });

  test("the caller's style changes the size of the outer view, but not of the image", () => {
    show('ChevronRightThinIcon', { style: { width: 30 } });
    // The caller's style comes after the icon's box, so 30 replaces the width and the height of 24
    // remains. `insetBadge` uses the opposite order.
    expect(outerStyle()).toEqual({ width: 30, height: 24 });
    expect(image().style).toEqual({ width: 24, height: 24 });
  });

  // The default offset is a tenth of the width, 20/10 or 32/10, upwards. `null` counts as missing,
  // but 0 is a real value and switches the offset off.
  test.each([
    [{}, -2],
    [{ width: 32, top: null }, -3.2],
    [{ top: 0 }, 0],
  ])('the same-day badge with %j is moved by %d', (props, top) => {
    show('SameDayDeliveryIcon', props);
    expect(image().style).toMatchObject({ height: 20, top });
  });
});
