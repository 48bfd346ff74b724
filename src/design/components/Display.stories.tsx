import { Text } from '../atoms/Text';
import { inLanguage, type Story } from '../story';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';
import { GradientBorderView } from './GradientBorderView';
import { ProgressBar } from './ProgressBar';
import { RenderBoldText } from './RenderBoldText';

export const stories: Story[] = [
  {
    name: 'progress bars',
    render: () =>
      [0, 40, 150].map((progress) => (
        <ProgressBar
          key={progress}
          progress={progress}
          height={8}
          borderRadius={4}
          color={colors.tds_global_color_orange}
          unfilledColor={colors.tds_global_color_grey_20}
        />
      )),
  },
  {
    name: 'gradient border, bold text',
    render: () => (
      <GradientBorderView
        gradientProps={{ colors: colors.tds_pink_to_lightpink, start: [0, 0], end: [0.5, 0] }}
        style={{
          borderWidth: 1,
          borderRadius: radius.tds_global_radius_16,
          padding: spaces.tds_global_space_16,
        }}
      >
        <Text style={fonts.style.tds_ui_font_body_regular}>
          {RenderBoldText(
            inLanguage('Earn <b>double points</b> on fresh food', 'รับ<b>พอยท์สองเท่า</b>เมื่อซื้ออาหารสด'),
          )}
        </Text>
      </GradientBorderView>
    ),
  },
];
