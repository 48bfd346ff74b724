import { fireEvent, render, screen } from '@testing-library/react-native';
import '@/localisation/translator';
import { InputPicker } from './InputPicker';
import { ItemCard } from './ItemCard';
import { RadioGroup } from './RadioGroup';
import { Switcher } from './Switcher';

const options = [
  { value: 10, label: 'Bangkok' },
  { value: 83, label: 'Phuket' },
];
const onChange = jest.fn();

describe('InputPicker', () => {
  const open = () => fireEvent.press(screen.getByRole('combobox'));
  const turnWheelTo = (newIndex: number) =>
    fireEvent(screen.getByTestId('picker_wheel'), 'change', {
      nativeEvent: { newIndex, newValue: newIndex },
    });

  test.each([
    [{}, 'Select', 2, 83],
    [{ value: 83 }, 'Phuket', 0, ''],
    [{ disabledPlaceholder: true }, 'Bangkok', 1, 83],
  ])('with %o, it shows %s, and selecting choice %i reports %p', (props, shown, position, reported) => {
    render(<InputPicker options={options} onChange={onChange} {...props} />);
    expect(screen.getByText(shown)).toBeTruthy();
    open();
    turnWheelTo(position);
    expect(onChange).toHaveBeenCalledWith(reported);
  });

  test('reports opening, closing and Done', () => {
    const heard: string[] = [];
    const hear = (what: string) => () => heard.push(what);
    render(
      <InputPicker
        options={options}
        onChange={onChange}
        handleOpen={hear('open')}
        handleClose={hear('close')}
        onDone={hear('done')}
      />,
    );
    open();
    fireEvent.press(screen.getByText('Done'));
    expect(heard).toEqual(['open', 'close', 'done']);
    expect(screen.queryByTestId('picker_wheel')).toBeNull();
  });
});

test('RadioGroup reports a pressed row, but the caller decides which row is selected', () => {
  render(<RadioGroup options={options} selectedValue={10} onChange={onChange} />);
  fireEvent.press(screen.getByText('Phuket'));
  expect(onChange).toHaveBeenCalledWith(83);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Bangkok');
});

test('Switcher reports the new value, unless it is disabled', () => {
  render(<Switcher isChecked={false} onToggle={onChange} />);
  expect(screen.getByTestId('switcher_in_off_state')).toBeTruthy();
  fireEvent.press(screen.getByRole('switch'));
  screen.rerender(<Switcher isChecked disabled onToggle={onChange} />);
  expect(screen.getByTestId('switcher_in_on_state')).toBeTruthy();
  fireEvent.press(screen.getByRole('switch'));
  expect(onChange.mock.calls).toEqual([[true]]);
});

test.each([
  [{ badgeLabel: 'NEW', numberOfDescriptionLines: 2 }, 'OffersNew!AboutRead more'],
  [{ badgeLabel: 'UPDATED' }, 'OffersUpdated!AboutSee details'],
  [{ showNewBadge: false, description: '' }, 'Offers'],
])('ItemCard with %o shows %s', (props, text) => {
  render(
    <ItemCard
      accessibilityId="offers"
      title="Offers"
      description="About"
      showNewBadge
      onReadMore={() => {}}
      {...props}
    />,
  );
  expect(screen.getByTestId('item_card_container_offers')).toHaveTextContent(text);
});
