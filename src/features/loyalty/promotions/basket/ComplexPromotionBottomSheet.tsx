/*
 * Shows a sheet with the selected promotions and marks those that end soon with the days that are
 * left. The component keeps no state: visibility, promotions and the day limit come from
 * `loyalty.complexPromotion` in the store, and closing dispatches the hide action. `daysToTell`
 * decides for each row whether the mark appears.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { Rows } from '@/design/lists/Rows';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { InfoSheet } from '@/features/basket/components/sheets/InfoSheet';
import { texts } from '@/features/basket/components/textStyles';
import { ComboPromotion, TimeClockIcon } from '@/icons';
import { dayjs } from '@/localisation/dates';
import { hideComplexPromotionModalAction } from '../../actions';

/**
 * Returns the number of whole days until the last day of a promotion. Returns undefined if the promotion has ended, or if the
 * number is not below `minimumDate`.
 */
export function daysToTell(endDate: string, minimumDate = Number.NaN) {
  // The date stands for midnight at the start of the last day, and `diff` cuts fractions off
  // towards zero. At noon two days before, 36 hours are left, which gives 1. At noon on the last
  // day itself the difference is -12 hours, which gives 0, so the promotion still counts as
  // running.
  const days = dayjs(endDate, 'DD-MM-YYYY').diff(dayjs(), 'day');
  // With a limit of 3, the results 0, 1 and 2 are returned and 3 is not. Comparing with the
  // default `NaN` is false for every number, so without a limit no promotion is marked.
  return days >= 0 && days < minimumDate ? days : undefined;
}

export function ComplexPromotionBottomSheet() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { showModal, selectPromotion, minimumDate } = useAppSelector(
    ({ loyalty }) => loyalty.complexPromotion,
  );
  // This check has to follow the hooks, which must run in every render. While hidden, the sheet
  // and its rows are not mounted.
  if (!showModal) return null;
  return (
    <InfoSheet
      visible
      title={t('product.label.promotion')}
      onClose={() => dispatch(hideComplexPromotionModalAction())}
    >
      <Rows of={selectPromotion} keyOf={({ promoId }) => promoId}>
        {({ title, endDate }) => {
          const day = daysToTell(endDate, minimumDate);
          // The mark is tested against undefined because 0 is a real result: it means that the
          // promotion ends today.
          return (
            <View style={styles.row}>
              <ComboPromotion size={16} />
              <View style={styles.words}>
                <Text style={texts.medium}>{title}</Text>
                {day !== undefined && (
                  <View style={styles.ending}>
                    <TimeClockIcon size={12} color={colors.tds_global_color_red_90} />
                    <Text style={[texts.small, texts.bold, texts.red]}>
                      {t('loyalty.qorPointPromotions.complexPromotion.ending', { count: day, day })}
                    </Text>
                  </View>
                )}
              </View>
            </View>
          );
        }}
      </Rows>
    </InfoSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces.tds_global_space_12 },
  words: { flex: 1, alignItems: 'flex-start', gap: spaces.tds_global_space_4 },
  ending: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_4,
    paddingHorizontal: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_12,
    backgroundColor: colors.tds_global_color_red_10,
  },
});
