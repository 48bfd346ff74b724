/*
 * Supplies gallery stories for swipeable rows and for item cards. The swipe story writes down what
 * the rows report, so that their callbacks can be followed on the screen. The card story holds no
 * state and sets two cards with different options one above the other.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { StarOutlinedIcon } from '@/icons';
import { Text } from '../atoms/Text';
import { sharedStyles } from '../sharedStyles';
import { inLanguage, type Story } from '../story';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { spaces } from '../tokens/spaces';
import { ItemCard } from './ItemCard';
import { Swipe } from './Swipe';

/**
 * A function rather than a constant, so that `inLanguage` runs at each render and not once at
 * import.
 */
const explanation = () =>
  inLanguage(
    'We use your order history to suggest products and promotions that suit your business. You can change your mind at any time.',
    'เราใช้ประวัติการสั่งซื้อเพื่อแนะนำสินค้าและโปรโมชันที่เหมาะกับธุรกิจของคุณ คุณสามารถเปลี่ยนการตั้งค่านี้ได้ทุกเมื่อที่หน้าความเป็นส่วนตัว',
  );

function SwipeRows() {
  const [done, setDone] = useState<string[]>([]);
  // `note('opened')` runs during render and returns the handler. The updater form keeps both
  // entries when two events arrive before the next render. Swiping the first row open and then
  // deleting it shows "opened deleted".
  const note = (what: string) => () => setDone((earlier) => [...earlier, what]);
  const row = (name: string) => (
    <Pressable
      onPress={note('pressed')}
      style={[
        { paddingVertical: spaces.tds_global_space_24, paddingLeft: spaces.tds_global_space_16 },
        sharedStyles.divider,
      ]}
    >
      <Text style={fonts.style.tds_ui_font_body_regular}>{name}</Text>
    </Pressable>
  );
  // This title and style replace the "Delete" title and the red background that `Swipe` would
  // otherwise give the left action.
  const makeDefault = {
    title: inLanguage('Default', 'ค่าเริ่มต้น'),
    icon: <StarOutlinedIcon />,
    style: { backgroundColor: colors.tds_global_color_blue },
  };

  return (
    <View>
      <Swipe onOpen={note('opened')} onPressDelete={note('deleted')}>
        {row(inLanguage('Riverside Café, 12 Charoen Krung Road', 'ริมน้ำคาเฟ่ 12 ถนนเจริญกรุง'))}
      </Swipe>
      <Swipe hasLeftAction leftActionConfig={makeDefault} onPressLeftAction={note('default')}>
        {row(inLanguage('Central kitchen, 88 Rama IV Road', 'ครัวกลาง 88 ถนนพระรามที่ 4'))}
      </Swipe>
      <Text testID="done">{done.join(' ')}</Text>
    </View>
  );
}

export const stories: Story[] = [
  { name: 'swipe rows', render: SwipeRows },
  {
    name: 'item cards',
    // The second card leaves out the line limit, the badge label and the toggle, so it shows what
    // `ItemCard` does without them.
    render: () => (
      <View>
        <ItemCard
          accessibilityId="offers"
          title={inLanguage('Personal offers', 'ข้อเสนอเฉพาะคุณ')}
          description={explanation()}
          numberOfDescriptionLines={2}
          onReadMore={() => {}}
          showNewBadge
          badgeLabel="NEW"
          renderToogle
          isCheckedToogle
        />
        <ItemCard
          accessibilityId="policy"
          title={inLanguage('Privacy policy', 'นโยบายความเป็นส่วนตัว')}
          description={explanation()}
          onReadMore={() => {}}
          showNewBadge
        />
      </View>
    ),
  },
];
