/*
 * Shows the toast, the expandable text, the two-line buttons and the placeholder box as separate
 * stories. `stories` pairs each name with a function that renders it, using fixed sample data.
 * Most of the sample texts are given in English and Thai through `inLanguage`.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { inLanguage, type Story } from '@/design/story';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { BasketFilledIcon, WarningIcon } from '@/icons';
import { BottomToast } from './BottomToast';
import { ComplexButton } from './ComplexButton';
import { Expandable } from './Expandable';
import { Padder } from './Padder';
import { UnderConstruction } from './UnderConstruction';

/**
 * The story passes this component itself as its `render`. The answer is not visible at first,
 * because `Expandable` starts closed; press the plus icon to see it.
 */
const Question = () => (
  <Expandable
    title={inLanguage('How do I collect points with my orders?', 'สะสมพอยท์จากการสั่งซื้อสินค้าได้อย่างไรบ้าง')}
  >
    <Text style={[fonts.style.tds_ui_font_body_regular, sharedStyles.flex1]}>
      {inLanguage(
        'Choose a membership card when you check out, and the points arrive once the order is delivered.',
        'เลือกบัตรสมาชิกเมื่อชำระเงิน แล้วพอยท์จะเข้าเมื่อได้รับสินค้าแล้ว',
      )}
    </Text>
  </Expandable>
);

export const stories: Story[] = [
  {
    name: 'toast',
    // `visible` stays set here, so this story does not show the toast being hidden. The test in
    // `kit.test.tsx` covers that change.
    render: () => (
      <View style={{ height: spaces.tds_global_space_80 }}>
        <BottomToast
          visible
          icon={<WarningIcon size={16} color={colors.tds_global_color_white} />}
          message={inLanguage('Copied to the clipboard', 'คัดลอกแล้ว')}
        />
      </View>
    ),
  },
  { name: 'expandable', render: Question },
  {
    name: 'two-line buttons',
    // Draws the same pair of buttons twice, first idle and then loading, to compare the two
    // states. React keys cannot be booleans, so the flag becomes 'false' or 'true'.
    render: () =>
      [false, true].map((loading) => (
        <View key={String(loading)} style={styles.row}>
          <ComplexButton
            loading={loading}
            title={inLanguage('Your points', 'พอยท์ของคุณ')}
            subtitle="12,480"
            icon={<BasketFilledIcon />}
          />
          <ComplexButton
            loading={loading}
            title={inLanguage('Orders', 'คำสั่งซื้อ')}
            subtitle={inLanguage('Buy your favourites again', 'ซื้อสินค้าที่สั่งเป็นประจำอีกครั้ง')}
            icon={<BasketFilledIcon />}
          />
        </View>
      )),
  },
  {
    name: 'placeholder',
    // `size` replaces both the default height of 5 and the default width of 0, so 32 gives 16 on
    // every side.
    render: () => (
      <Padder size={32}>
        <UnderConstruction />
      </Padder>
    ),
  },
];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spaces.tds_global_space_12 },
});
