import '@/localisation/translator';
import { HeaderHeightContext } from '@react-navigation/elements';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';
import { AndroidUtilsModule } from '@/platform/windowMode/index.fake';
import { Button } from '../components/Button';
import { FormScroll } from './FormScroll';
import { FormCheckbox, FormInput } from './fields';
import { errorsOf, formSchema, matches, minLength, textField, ticked } from './rules';
import { useAppForm, useFormStatus } from './useAppForm';

const schema = formSchema({
  code: textField({
    required: 'needed',
    trim: true,
    rules: [minLength(3, 'short'), matches(/^\d+$/g, 'digits')],
  }),
  note: textField({ rules: [minLength(3, 'short')] }),
  agreed: ticked(),
});

test.each([
  [{ code: '', note: '' }, { code: 'needed' }],
  [{ code: '  ' }, { code: 'needed' }],
  [
    { code: 'a', note: 'b' },
    { code: 'short', note: 'short' },
  ],
  [{ code: 'abc' }, { code: 'digits' }],
  [{ code: ' 123 ' }, {}],
  [{ code: '123' }, {}],
])('%j has the errors %j', (values, errors) => {
  expect(errorsOf(schema, { agreed: true, ...values })).toEqual(errors);
});

function Sample({ code = '', onSave }: { code?: string; onSave?: (values: object) => void }) {
  const { control, handleSubmit } = useAppForm({ schema, initialValues: { code, note: '', agreed: false } });
  const { isValid } = useFormStatus(control);
  return (
    <>
      <FormInput control={control} name="code" placeholder="Code" />
      <FormCheckbox control={control} name="agreed" />
      <Button title="Save" disabled={!isValid} onPress={() => handleSubmit((values) => onSave?.(values))()} />
    </>
  );
}

const input = () => screen.getByPlaceholderText('Code');

test('shows an error after the customer has left a field, and submits and keeps the text exactly as typed', async () => {
  const onSave = jest.fn();
  render(<Sample onSave={onSave} />);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled());
  expect(screen.queryByText('needed')).toBeNull();
  fireEvent(input(), 'blur');
  await screen.findByText('needed');

  fireEvent.changeText(input(), '123 ');
  fireEvent.press(screen.getByTestId('checkbox_unfilled_icon'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(onSave).toHaveBeenCalledWith({ code: '123 ', note: '', agreed: true }));

  screen.rerender(<Sample />);
  expect(input()).toHaveDisplayValue('123 ');
});

test('initial values that load late fill only the fields that the customer has not changed', async () => {
  render(<Sample />);
  fireEvent.press(screen.getByTestId('checkbox_unfilled_icon'));
  screen.rerender(<Sample code="456" />);
  await waitFor(() => expect(input()).toHaveDisplayValue('456'));
  expect(screen.getByTestId('checkbox_filled_icon')).toBeTruthy();

  fireEvent.changeText(input(), '789');
  screen.rerender(<Sample code="45" />);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  expect(input()).toHaveDisplayValue('789');
});

test('on Android, a form under a header ends where the keyboard begins, and the system does not move the form', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  render(
    <HeaderHeightContext value={80}>
      <FormScroll />
    </HeaderHeightContext>,
    { wrapper: NavigationContainer },
  );
  const layout = { x: 0, y: 0, width: 390, height: 720 };
  fireEvent(screen.root, 'layout', { persist() {}, nativeEvent: { layout } });
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } }));
  system.restore();
  expect(screen.root).toHaveStyle({ paddingBottom: 300 });
  expect(AndroidUtilsModule.setWindowAdjustResize).toHaveBeenCalled();
});
