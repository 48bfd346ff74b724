import { SampleInput } from '@/design/components/SampleInput';
import type { Story } from '@/design/story';
import { dialog } from '@/platform/dialog';
import { getFormattedPhoneNumber, getFormattedThaiNationalID } from '../masks';
import { TmwInputType } from './schema';

const fields = {
  phone: {
    inputId: TmwInputType.phoneNumber,
    keyboardType: 'phone-pad',
    placeholder: 'Phone Number',
    format: getFormattedPhoneNumber,
  },
  thaiID: {
    inputId: TmwInputType.thaiId,
    keyboardType: 'number-pad',
    placeholder: 'Thai national ID*',
    format: getFormattedThaiNationalID,
  },
} as const;

export const stories: Story[] = Object.entries(fields).map(([name, field]) => ({
  name,
  render: () => (
    <SampleInput
      {...field}
      testID={field.inputId}
      errorMessage="Error"
      onBlur={() => dialog.alert('onBlur Called')}
    />
  ),
}));
