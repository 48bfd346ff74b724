import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { Text } from '@/design/atoms/Text';
import { FlatList } from '@/design/lists/FlatList';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { Checkmark, ChevronRightIcon, ExpressIcon } from '@/icons';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { type AreaChoice, DEFAULT_NOT_DELIVERABLE, DELIVERABLE, Step } from '../../types';
import { AreaRow } from '../AreaRow';
import { listStyles, ROW_ICON_SIZE } from '../listStyles';
import { CustomScrollBar } from './CustomScrollBar';

const ESTIMATED_ROW_HEIGHT = 80;

type Props = {
  LocationListData: AreaChoice[];
  onSelectValue: (choice: AreaChoice) => void;
  selectProvince: string;
  selectDistrict: string;
  selectSubdistrict: string;
  activeStep: number;
};

const keyOf = ({ titleEn, id }: AreaChoice, position: number) => `${titleEn}_${position}_${id}`;

export function ZipcodeLocationList(props: Props) {
  const { LocationListData: choices, onSelectValue, activeStep } = props;
  const chosenId = [props.selectProvince, props.selectDistrict, props.selectSubdistrict][activeStep];
  const row = (choice: AreaChoice, position: number) => (
    <ChoiceRow
      key={keyOf(choice, position)}
      choice={choice}
      step={activeStep}
      isChosen={choice.id === chosenId}
      onPress={() => onSelectValue(choice)}
    />
  );

  if (Platform.OS === 'ios') return <RowsWithScrollBar rows={choices.map(row)} />;
  return (
    <FlatList
      data={choices}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => row(item, index)}
      initialNumToRender={16}
      keyboardShouldPersistTaps="handled"
      // The keyboard of the search field covers the end of the list.
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
      persistentScrollbar
    />
  );
}

/** The list for iOS, with its own scroll bar: iOS cannot keep the system's scroll bar visible. */
function RowsWithScrollBar({ rows }: { rows: ReactNode[] }) {
  const { height } = useWindowDimensions();
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const contentHeight = rows.length * ESTIMATED_ROW_HEIGHT;

  return (
    <View style={sharedStyles.flex1}>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      >
        {rows}
      </Animated.ScrollView>
      {contentHeight > height && (
        <CustomScrollBar
          scrollY={scrollY}
          contentHeight={contentHeight}
          thumbMaxHeight={height / 2}
          containerStyle={styles.scrollBar}
        />
      )}
    </View>
  );
}

type RowProps = { choice: AreaChoice; step: number; isChosen: boolean; onPress: () => void };

function ChoiceRow({ choice, step, isChosen, onPress }: RowProps) {
  const { t } = useTranslation();
  const name = useLanguage() === LOCALE.EN ? choice.titleEn : choice.titleTh;
  const isOutside = choice.status === DEFAULT_NOT_DELIVERABLE;
  const isExpress = step !== Step.province && choice.isEligibleForExpress;
  const isMarked = isChosen || isExpress;

  return (
    <AreaRow id={`location_choice_${choice.id}`} disabled={isOutside} onPress={onPress}>
      {isMarked && (
        <View style={styles.marks}>
          {isChosen && <Checkmark size={ROW_ICON_SIZE} fill={colors.tds_global_color_red} />}
          {isExpress && <ExpressIcon size={ROW_ICON_SIZE} />}
        </View>
      )}
      <Text style={[listStyles.text, isOutside && !isMarked && listStyles.unavailable]}>
        {isOutside ? `${name} ${t('multistore.message.outsideOfDeliveryArea')}` : name}
      </Text>
      {choice.status === DELIVERABLE && step !== Step.subdistrict && (
        <ChevronRightIcon size={ROW_ICON_SIZE} />
      )}
    </AreaRow>
  );
}

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_4 },
  scrollBar: { position: 'absolute', right: spaces.tds_global_space_4 },
});
