/*
 * Supplies gallery stories for pressable components, at rest and pressed. Each render function
 * returns a small sample, and `stories` pairs it with a name. The icon and card samples are used
 * twice, so their pressed stories differ from the resting ones only in `press`.
 */
import { View } from 'react-native';
import { PressableLabel } from '@/devtools/gallery/PressableLabel';
import { ChevronRightSmIcon, CloseIcon } from '@/icons';
import { ButtonWithText } from '../atoms/ButtonWithText';
import { GradientButton } from '../atoms/GradientButton';
import { PressableCard } from '../atoms/PressableCard';
import { Text } from '../atoms/Text';
import { inLanguage, type Story } from '../story';
import { fonts } from '../tokens/fonts';
import { IconButton } from './IconButton';

/**
 * The first two buttons differ only in `round`, so the row shows both shapes side by side.
 */
const Icons = () => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 24 }}>
    <IconButton round aria-label="Close" icon={<CloseIcon />} />
    <IconButton aria-label="Close" icon={<CloseIcon />} />
    <GradientButton style={{ borderRadius: 20 }}>
      <Text>9</Text>
    </GradientButton>
  </View>
);
const Card = () => (
  <PressableCard testID="card" containerStyle={{ padding: 16 }}>
    <Text style={fonts.style.tds_ui_font_body_regular}>
      {inLanguage('Fruit and vegetables', 'ผักและผลไม้')}
    </Text>
  </PressableCard>
);
const WithText = ({ label }: { label: string }) => (
  <ButtonWithText label={label} spacing={4} rightIcon={<ChevronRightSmIcon size={16} />} />
);

/**
 * 'card' repeats the `testID` set in `Card`, and 'OK' repeats the label's title, so change both
 * places together.
 */
export const stories: Story[] = [
  { name: 'icon buttons', render: Icons },
  { name: 'icon button pressed', press: 'icon_button', render: Icons },
  { name: 'card', render: Card },
  { name: 'card pressed', press: 'card', render: Card },
  { name: 'label', render: () => <PressableLabel title={inLanguage('Change address', 'เปลี่ยนที่อยู่')} /> },
  { name: 'label pressed', press: 'OK', render: () => <PressableLabel title="OK" /> },
  { name: 'text with icon', render: () => <WithText label={inLanguage('See all', 'ดูทั้งหมด')} /> },
  {
    name: 'long text with icon',
    // The address is far longer than "See all", so this story shows how the icon of size 16 fares
    // beside a long label.
    render: () => (
      <WithText
        label={inLanguage(
          'Deliver to Khlong Toei Nuea, Watthana, Bangkok Metropolis 10110, Thailand',
          'จัดส่งที่ แขวงคลองเตยเหนือ เขตวัฒนา กรุงเทพมหานคร 10110 ประเทศไทย ชั้นที่ 12',
        )}
      />
    ),
  },
];
