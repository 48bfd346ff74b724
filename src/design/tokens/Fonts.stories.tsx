import { View } from 'react-native';
import { Text } from '../atoms/Text';
import { inLanguage, type Story } from '../story';
import { fonts } from './fonts';
import { spaces } from './spaces';

const Styles = ({ part }: { part: string }) =>
  Object.entries(fonts.style)
    .filter(([name]) => name.includes(part))
    .map(([name, style]) => (
      <View key={name}>
        <Text style={fonts.style.tds_ui_font_body_regular}>{name}</Text>
        <Text style={[style, { marginLeft: spaces.tds_global_space_16 }]}>Lorem ipsum dolor sit!</Text>
      </View>
    ));

const families = new Set(Object.values(fonts.family).flatMap((family) => Object.values(family)));

const Families = () =>
  [...families].map((fontFamily) => (
    <Text key={fontFamily} style={{ fontFamily, fontSize: 16 }}>
      {`฿1,234,567.89 ${inLanguage(fontFamily, 'น้ำปลาแท้ ผู้ใหญ่ ที่นี่')}`}
    </Text>
  ));

export const stories: Story[] = [
  ...['Large', 'h1', 'h2', 'h3', 'body', 'footnote', 'caption'].map((name) => ({
    name,
    render: () => <Styles part={name.toLowerCase()} />,
  })),
  { name: 'families', render: Families },
];
