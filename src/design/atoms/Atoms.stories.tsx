import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { inLanguage, type Story } from '../story';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { CarouselCounter } from './CarouselCounter';
import { Chip } from './Chip';
import { GradientContainer } from './GradientContainer';
import { GradientText } from './GradientText';
import { HorizontalScrollIndicator } from './HorizontalScrollIndicator';
import { ProgressCarouselCounter } from './ProgressCarouselCounter';

function Counters() {
  const progress = useSharedValue(3.4);
  return (
    <GradientContainer
      colors={colors.tds_pink_to_yellow}
      style={{ height: 90, borderRadius: 8, padding: 8, flexDirection: 'row', alignItems: 'flex-end' }}
    >
      <ProgressCarouselCounter progress={progress} total={5} />
      <CarouselCounter dark currentIndex={0} total={12} style={{ right: 52 }} />
      <Chip>{inLanguage('Pack of 12', 'แพ็ก 12 ชิ้น')}</Chip>
    </GradientContainer>
  );
}

function ScrollIndicators() {
  const position = useSharedValue(0.75);
  return (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      <HorizontalScrollIndicator indicatorRelativeWidth={0.25} indicatorPosition={position} />
      <HorizontalScrollIndicator indicatorRelativeWidth={0.25} indicatorPosition={position} loading />
    </View>
  );
}

export const stories: Story[] = [
  { name: 'counters and chip on a gradient', render: Counters },
  { name: 'scroll indicator, at its end and loading', render: ScrollIndicators },
  {
    name: 'gradient text',
    render: () => (
      <View style={{ alignItems: 'flex-start' }}>
        <GradientText
          colors={colors.tds_pink_to_yellow}
          end={{ x: 1, y: 1 }}
          style={fonts.style.tds_ui_font_heading_h3_bold}
        >
          {inLanguage('Same-day delivery', 'ส่งด่วนภายในวันนี้')}
        </GradientText>
      </View>
    ),
  },
];
