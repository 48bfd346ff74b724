import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Text } from '../atoms/Text';
import { Badge } from './Badge';
import { DateText } from './DateText';
import { GradientBorderView } from './GradientBorderView';
import { ProgressBar } from './ProgressBar';
import { RenderBoldText } from './RenderBoldText';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: jest.fn(),
}));

test.each([
  [99, '99'],
  [100, '99+'],
])('Badge shows %i as %s', (count, text) => {
  render(<Badge count={count} />);
  expect(screen.root).toHaveTextContent(text);
});

const [startDate, endDate] = ['2026-02-28T17:00:00Z', '2026-03-15T05:00:00Z'];

test.each([
  [{ startDate, endDate }, 'Period 01 Mar - 15 Mar'],
  [{ startDate }, 'Offer valid from 01 Mar'],
  [{ endDate }, 'Offer valid until 15 Mar'],
  [{}, ''],
])('DateText with %o reads "%s"', (dates, text) => {
  render(
    <View>
      <DateText {...dates} label="Period" dateFormat="DD MMM" />
    </View>,
  );
  expect(screen.root).toHaveTextContent(text);
});

test.each([
  ['Earn <b>double</b> points', 'Earn double points', 'double'],
  ['Early</b> end</b> dropped', 'Early end', 'Early'],
])('RenderBoldText renders %s', (text, shown, bold) => {
  render(<Text>{RenderBoldText(text)}</Text>);
  expect(screen.root).toHaveTextContent(shown);
  expect(screen.getByText(bold)).toHaveStyle({ fontFamily: 'NotoSansThai-SemiBold' });
});

test.each([
  [150, 100],
  [-5, 0],
  [Number.NaN, 0],
])('ProgressBar shows %d as %d per cent', (progress, filled) => {
  render(<ProgressBar progress={progress} />);
  expect(screen.root.props['aria-valuenow']).toBe(filled);
});

test("GradientBorderView adds the border's width to the padding, for each side", () => {
  const style = { borderWidth: 1, borderLeftWidth: 3, padding: 1, paddingTop: 9 };
  render(<GradientBorderView gradientProps={{ colors: ['red', 'blue'] }} style={style} />);
  expect(screen.root).toHaveStyle({ paddingTop: 9, paddingRight: 2, paddingLeft: 4 });
  expect(screen.root).not.toHaveStyle({ borderWidth: 1 });
});
