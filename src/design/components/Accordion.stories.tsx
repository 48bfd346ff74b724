import { Text } from '../atoms/Text';
import type { Story } from '../story';
import { fonts } from '../tokens/fonts';
import { Accordion } from './Accordion';

const Sample = () => (
  <Accordion title="Accordion title">
    <Text style={fonts.style.tds_ui_font_body_regular}>Accordion content</Text>
  </Accordion>
);

export const stories: Story[] = [
  { name: 'default', render: Sample },
  { name: 'opened', tap: 'icon_button', render: Sample },
];
