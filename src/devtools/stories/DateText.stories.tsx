import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { dateFormats } from '@/configuration/constants/dateFormats';
import { DateText } from '@/design/components/DateText';
import type { Story } from '@/design/story';
import { DATE_MOCK } from '../mocks/date';

const endDate = DATE_MOCK;

const states: Record<string, Partial<ComponentProps<typeof DateText>>> = {
  'default:Year BE/AD on Language': {},
  'with endDate': { endDate },
  'with label endDate': { endDate, label: 'Offer valid from' },
  'with label boldlabel startDate boldDate ': { label: 'Available on', boldLabel: true, boldDate: true },
  'with label boldDate endDate': { endDate, label: 'Derivery Between', boldDate: true },
  'endDate only, with its year': { startDate: undefined, endDate, dateFormat: 'D MMMM YYYY' },
  decorated: { decorated: true },
};

export const stories: Story[] = Object.entries(states).map(([name, props]) => ({
  name,
  render: () => (
    <View style={{ flexDirection: 'row' }}>
      <DateText startDate={DATE_MOCK} dateFormat={dateFormats.productDetailDate} {...props} />
    </View>
  ),
}));
