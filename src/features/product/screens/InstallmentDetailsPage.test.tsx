import { backend } from '@test/backend';
import { startNavigation, step } from '@test/navigation';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ProductContract } from '@/features/product/types';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';

test('the customer can retry if the instalment plans could not be loaded', async () => {
  const mend = backend.fault({ on: 'paymentInstallmentPlan', status: 400 });
  await startNavigation();
  await step(() => navigate(Routes.InstallmentDetails, { product: {} as ProductContract }));
  await waitFor(() => expect(screen.getByTestId('load_failure')).toBeTruthy());
  mend();
  await step(() => fireEvent.press(screen.getByText('Try again')));
  await waitFor(() => expect(screen.getByText('Lanna Thrift Bank')).toBeTruthy());
});
