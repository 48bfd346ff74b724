import { imageAssets } from '@/design/images/imageAssets';
import { noEffect, type Story } from '@/design/story';
import { UploadFile } from '.';

const states = { default: {}, error: { error: 'error' }, loading: { loading: true } };

export const stories: Story[] = Object.entries(states).map(([name, props]) => ({
  name,
  render: () => (
    <UploadFile
      uploadTitle="Business license"
      exampleImage={imageAssets.businessLicense}
      onSelect={noEffect}
      onDelete={noEffect}
      onDownload={noEffect}
      {...props}
    />
  ),
}));
