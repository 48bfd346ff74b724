import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BasketFilledIcon } from '@/icons';
import { Text } from '../atoms/Text';
import { inLanguage, type Story } from '../story';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';
import { Badge } from './Badge';
import { CircleProgress } from './CircleProgress';
import { DateText } from './DateText';
import { GradientBorderView } from './GradientBorderView';
import { Padder } from './Padder';
import { ProgressBar } from './ProgressBar';
import { RenderBoldText } from './RenderBoldText';
import { TagStatus, TagStatusType } from './TagStatus';
import { UnderConstruction } from './UnderConstruction';

const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', gap: spaces.tds_global_space_24 }}>{children}</View>
);

const period = { startDate: '2026-03-01T05:00:00Z', endDate: '2026-03-15T05:00:00Z', dateFormat: 'DD MMM' };

export const stories: Story[] = [
  {
    name: 'badges and tags',
    render: () => (
      <>
        <Row>
          {[1, 24, 99, 100].map((count) => (
            <View key={count}>
              <BasketFilledIcon />
              <Badge count={count} />
            </View>
          ))}
        </Row>
        <Row>
          <TagStatus label={inLanguage('Completed', 'สำเร็จแล้ว')} />
          <TagStatus type={TagStatusType.PROCESSING} label={inLanguage('Processing', 'กำลังตรวจสอบ')} />
          <TagStatus type={TagStatusType.INPROGRESS} label={inLanguage('In progress', 'กำลังดำเนินการ')} />
        </Row>
      </>
    ),
  },
  {
    name: 'dates',
    render: () => (
      <>
        <DateText {...period} label={inLanguage('Offer valid from', 'โปรโมชันตั้งแต่')} boldDate />
        <DateText {...period} startDate={undefined} dateFormat="D MMMM YYYY" />
        <Row>
          <DateText {...period} endDate={undefined} decorated />
        </Row>
      </>
    ),
  },
  {
    name: 'progress',
    render: () => (
      <>
        <Row>
          {[0, 25, 70, 100].map((percent) => (
            <CircleProgress
              key={percent}
              size={56}
              strokeWidth={4}
              progressPercent={percent}
              text={`${percent}%`}
              textSize={12}
              textColor={colors.tds_global_color_black}
            />
          ))}
        </Row>
        {[0, 40, 150].map((progress) => (
          <ProgressBar
            key={progress}
            progress={progress}
            height={8}
            borderRadius={4}
            color={colors.tds_global_color_orange}
            unfilledColor={colors.tds_global_color_grey_20}
          />
        ))}
      </>
    ),
  },
  {
    name: 'gradient border, bold text, placeholder',
    render: () => (
      <>
        <GradientBorderView
          gradientProps={{ colors: colors.tds_pink_to_lightpink, start: [0, 0], end: [0.5, 0] }}
          style={{ borderWidth: 1, borderRadius: radius.tds_global_radius_16 }}
        >
          <Padder size={32}>
            <Text style={fonts.style.tds_ui_font_body_regular}>
              {RenderBoldText(
                inLanguage('Earn <b>double points</b> on fresh food', 'รับ<b>พอยท์สองเท่า</b>เมื่อซื้ออาหารสด'),
              )}
            </Text>
          </Padder>
        </GradientBorderView>
        <UnderConstruction />
      </>
    ),
  },
];
