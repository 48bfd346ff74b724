import { useRef, useState } from 'react';
import type { ViewProps } from 'react-native';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { CarouselContract, TabCarouselContract } from '@/clients/library/pageStructure/contracts';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { Section } from '@/features/catalogue/components/Section';
import { SingleCarouselWithProducts } from '../carousels/SingleCarousel';
import { cardOf } from '../carousels/skeletons';
import { SectionPlaceholder } from './SectionPlaceholder';
import type { SectionProps } from './types';

const INSET = spaces.tds_global_space_16;

type ButtonProps = Pick<ViewProps, 'onLayout'> & {
  carouselTitle: CarouselContract['title'];
  isSelected: boolean;
  onButtonPress: () => void;
};

const TabCarouselButton = ({ carouselTitle, isSelected, onButtonPress, onLayout }: ButtonProps) => (
  <Pressable
    role="tab"
    aria-selected={isSelected}
    style={[styles.button, isSelected && styles.selectedButton]}
    onLayout={onLayout}
    onPress={onButtonPress}
  >
    <Text style={isSelected ? styles.selectedLabel : styles.label}>{carouselTitle}</Text>
  </Pressable>
);

type ButtonsProps = {
  carousels: CarouselContract[];
  selectedCarouselIndex: number;
  onButtonPress: (index: number) => void;
};

function TabCarouselButtons({ carousels, selectedCarouselIndex, onButtonPress }: ButtonsProps) {
  const scroller = useRef<ScrollView>(null);
  const starts = useRef(new Map<number, number>());

  function press(index: number) {
    scroller.current?.scrollTo({ x: (starts.current.get(index) ?? 0) - INSET });
    onButtonPress(index);
  }

  return (
    <ScrollView
      ref={scroller}
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.buttons}
    >
      {carousels.map(({ title }, index) => (
        <TabCarouselButton
          key={title}
          carouselTitle={title}
          isSelected={index === selectedCarouselIndex}
          onLayout={({ nativeEvent }) => starts.current.set(index, nativeEvent.layout.x)}
          onButtonPress={() => press(index)}
        />
      ))}
    </ScrollView>
  );
}

function TabCarousel({ data, loading, positionOnPage }: SectionProps<TabCarouselContract>) {
  const [chosen, choose] = useState(0);
  const selected = chosen < data.items.length ? chosen : 0;
  const carousel = data.items[selected];
  return (
    <View>
      {data.items.length > 1 && (
        <TabCarouselButtons carousels={data.items} selectedCarouselIndex={selected} onButtonPress={choose} />
      )}
      {carousel && (
        <SingleCarouselWithProducts
          key={selected}
          hideTitle
          showNoProductPlaceHolder
          data={carousel}
          index={positionOnPage}
          loading={loading}
        />
      )}
    </View>
  );
}

export function TabCarouselSection(props: SectionProps<TabCarouselContract>) {
  const { title, items } = props.data;
  if (!items?.length) return null;
  return (
    <Section
      containerStyle={styles.section}
      title={title}
      loading={props.loading}
      headerContainerStyle={items.length < 2 && styles.closeHeader}
      content={<TabCarousel {...props} />}
    />
  );
}

export function TabCarouselPlaceholder({ data: { title, items } }: { data: TabCarouselContract }) {
  if (!items?.length) return null;
  return <SectionPlaceholder title={title} card={cardOf(items[0]?.size)} style={styles.placeholder} />;
}

const RED = colors.tds_global_color_red_90;

const styles = StyleSheet.create({
  section: { paddingTop: spaces.tds_global_space_12 },
  closeHeader: { marginBottom: 0 },
  // Reserves the height of the tab buttons.
  placeholder: { paddingBottom: 48 },
  buttons: {
    gap: spaces.tds_global_space_8,
    paddingLeft: INSET,
    paddingRight: spaces.tds_global_space_8,
    marginBottom: spaces.tds_global_space_4,
  },
  button: {
    height: spaces.tds_global_space_32,
    justifyContent: 'center',
    paddingHorizontal: spaces.tds_global_space_12,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_8,
    borderColor: colors.tds_global_color_grey_20,
  },
  selectedButton: { borderColor: RED },
  label: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_black },
  selectedLabel: { ...fonts.style.tds_ui_font_medium_bold, color: RED },
});
