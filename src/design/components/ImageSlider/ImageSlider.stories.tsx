import { View } from 'react-native';
import { Chip } from '../../atoms/Chip';
import { inLanguage, type Story } from '../../story';
import { spaces } from '../../tokens/spaces';
import { ImageSlider } from '.';

const bottle = (color: string) =>
  `data:image/svg+xml;base64,${btoa(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><rect x="88" y="10" width="24" height="16" rx="3" fill="#404040"/>
    <path d="M90 26h20v24l22 28v104a8 8 0 0 1-8 8H76a8 8 0 0 1-8-8V78l22-28z" fill="${color}"/><rect x="68" y="104" width="64" height="50" fill="#FFF7D4"/></svg>`,
  )}`;

const PICTURES = ['#D84018', '#0B8A1C', '#F3AB01'].map(bottle);

const Slider = ({ urls = PICTURES }: { urls?: string[] }) => (
  <View style={{ marginHorizontal: -spaces.tds_global_space_16 }}>
    <ImageSlider imageUrls={urls} rightRibbons={<Chip>{inLanguage('Best seller', 'สินค้าขายดี')}</Chip>} />
  </View>
);

export const stories: Story[] = [
  { name: 'three pictures', render: Slider },
  { name: 'no picture', render: () => <Slider urls={[]} /> },
  { name: 'a picture that fails', render: () => <Slider urls={['data:image/png;base64,AAAA']} /> },
  {
    name: 'full screen',
    fullScreen: true,
    tap: 'slider_page_1',
    render: () => <ImageSlider imageUrls={PICTURES} />,
  },
];
