import { deleteFavouriteList, favouriteListsOf, favouriteQuantities } from '@backend/services/favourites';
import { fireEvent, screen } from '@testing-library/react-native';
import { startApp } from './startApp';
import { problemsMet, visit } from './walker';

const RICE = '31102';
const LARGE = { uri: 'file:///scan.pdf', name: 'scan.pdf', mimeType: 'application/pdf', size: 5_242_881 };

const picker = jest.fn(async () => ({ canceled: false, assets: [LARGE] }));
(globalThis as unknown as { expo: { modules: object } }).expo.modules = {
  ...globalThis.expo.modules,
  ExpoDocumentPicker: { getDocumentAsync: picker },
};

test("sheets open one after the other, a dialog closes before the system's file picker opens, and an error is shown above all of them", async () => {
  for (const { id } of favouriteListsOf()) deleteFavouriteList(id);
  const store = await startApp();
  const { navigationRef } = await import('@/navigation/navigationRef');
  const { Routes } = await import('@/navigation/routes');
  const { translator } = await import('@/localisation/translator');
  const { hideProductDetailsModalAction, showProductDetailsModalAction } = await import(
    '@/features/product/actions'
  );
  const { createAppErrorAction } = await import('@/features/app/actions');
  const { ErrorType } = await import('@/features/app/types');
  const { t } = translator;
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  const step = async (name: string, run: () => unknown) => {
    await visit(name, run, 20);
    expect(problemsMet()).toEqual([]);
  };

  await step('a product', () => store.dispatch(showProductDetailsModalAction({ productId: RICE })));
  await screen.findByLabelText(t('favourites.title'), {}, { timeout: 60_000 });
  await step('its heart', () => press(t('favourites.title')));
  const name = screen.getByPlaceholderText(t('favourites.label.listName'));
  await step('its name', () => fireEvent.changeText(name, 'Staples'));
  await step('a new list', () => press(t('favourites.button.createList')));
  await step('saving', () => press(t('global.save')));
  expect(favouriteQuantities()).toEqual({ Staples: { [RICE]: 1 } });

  const error = {
    title: 'Out of order',
    message: '',
    buttonTitle: 'Back to it',
    errorType: ErrorType.serverError,
  };
  await step('an error above the product', () => store.dispatch(createAppErrorAction(error)));
  await step('going back', () => press(error.buttonTitle));
  expect(screen.queryByText(error.title)).toBeNull();
  expect(screen.getByTestId('product_sheet')).toBeOnTheScreen();
  await step('leaving the product', () => store.dispatch(hideProductDetailsModalAction()));

  await step('the documents', () =>
    (navigationRef.navigate as (name: string) => void)(Routes.BusinessUpload),
  );
  const [paper] = await screen.findAllByText(t('TMIDGeneration.uploadFile.upload'), {}, { timeout: 60_000 });
  await step('its dialog', () => fireEvent.press(paper as NonNullable<typeof paper>));
  await step('the picker', () => fireEvent.press(screen.getByText(t('TMIDGeneration.uploadFile.browse'))));
  expect(screen.getByText(t('TMIDGeneration.uploadFile.errorSize'))).toBeOnTheScreen();
  expect(screen.queryByText(t('TMIDGeneration.uploadFile.browse'))).toBeNull();
});
