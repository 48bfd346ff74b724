import { useNavigation } from '@react-navigation/native';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import type { Story } from '@/design/story';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { saveBusinessLocalDataAction } from '../../actions';
import { businessState } from '../../reducer';
import { type Business, BusinessStep, BusinessType, Page } from '../../types';
import { BusinessThanks } from '../components/ThankYouModalContainer';
import { BusinessDetails } from './BusinessDetails';
import { BusinessOnboarding } from './BusinessOnboarding';

const useRecord = (record: Partial<Business>) =>
  useDispatchWhen(true, () => saveBusinessLocalDataAction({ ...businessState, ...record }));

function Start() {
  const navigation = useNavigation<AppNavigation>();
  return <BusinessOnboarding navigation={navigation} route={{ key: 'story', name: Routes.BusinessStart }} />;
}

function Step(record: Partial<Business>) {
  const navigation = useNavigation<AppNavigation>();
  useRecord(record);
  return <BusinessDetails navigation={navigation} route={{ key: 'story', name: Routes.BusinessDetails }} />;
}

function Thanks() {
  useRecord({ savedData: true });
  return <BusinessThanks />;
}

const details = { step: BusinessStep.businessAdditionalDetails, businessType: BusinessType.restaurantType };

export const stories: Story[] = Object.entries({
  start: Start,
  contact: () => <Step contactName="Malee" />,
  type: () => <Step step={BusinessStep.businessType} />,
  'first page': () => <Step {...details} businessDetails={{ typeL1: 'other', typeL2: 'one' }} />,
  'second page': () => <Step {...details} page={Page.page2} />,
  'other business': () => <Step {...details} businessType={BusinessType.otherType} />,
  thanks: Thanks,
}).map(([name, render]) => ({ name, render, fullScreen: true }));
