import { useEffect, useState } from 'react';
import { useFormState, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { formatPriceWithCurrency } from '@/core/money';
import { accessibility, pressTarget, spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { Button } from '@/design/components/Button';
import { IconButton } from '@/design/components/IconButton';
import { Input } from '@/design/components/Input';
import { formSchema, must, textField } from '@/design/form/rules';
import { useAppForm } from '@/design/form/useAppForm';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { MINIMUM_POINTS_REDEEMABLE } from '@/features/loyalty/constants';
import { formatCardNumber } from '@/features/loyalty/points/formatCardNumber';
import { CloseSmIcon, PointsIcon } from '@/icons';
import type { AppliedVoucher } from '../../types';
import { texts } from '../textStyles';
import { useBusy } from '../useBusy';
import { FoldButton, panelStyles, useFolding } from './panel';

type Props = {
  intialValues?: { points: string };
  /** The points that the customer can pay with. Undefined while unknown. */
  loyaltyPointsTotal?: number;
  /** The amount to pay. Undefined while unknown. */
  total?: number;
  voucher?: AppliedVoucher;
  priceUnit: string;
  defaultMemberCardNumber: string;
  userHaveMoreThanOneCard?: boolean;
  onSubmit: (points: string, collapse: () => void) => Promise<void>;
  handleDelete: () => unknown;
  onSwitchCardPress: () => void;
};

const NO_POINTS = { points: '' };

export function PointsForm(props: Props) {
  const { voucher, loyaltyPointsTotal, priceUnit } = props;
  const { t } = useTranslation();
  const { isOpen, toggle, fold } = useFolding();
  const paid = voucher?.isLoyaltyVoucher && voucher.amount;

  return (
    <>
      {voucher?.isLoyaltyVoucher && (
        <View style={panelStyles.panel}>
          <View>
            <Text style={[texts.mediumSemi, texts.grey]}>{t('points.label.headingDiscount')}</Text>
            <Text style={texts.note}>{t('points.label.messageDiscount')}</Text>
          </View>
        </View>
      )}
      <View {...accessibility('points_form')} style={[panelStyles.panel, isOpen && panelStyles.open]}>
        <View style={panelStyles.row}>
          <PointsIcon size={16} />
          <Text style={[texts.mediumSemi, sharedStyles.flex1]}>{t('points.label.redeemPoints')}</Text>
          <Text style={paid ? [texts.mediumSemi, texts.red] : texts.note}>
            {paid
              ? `-${formatPriceWithCurrency(paid, priceUnit)}`
              : t('points.label.totalPoints', { total: loyaltyPointsTotal ?? '-' })}
          </Text>
          <FoldButton name={t('points.label.redeemPoints')} isOpen={isOpen} toggle={toggle} />
        </View>
        {isOpen && <Entry {...props} onConfirm={(points) => props.onSubmit(points, fold)} />}
        {isOpen && voucher && !voucher.isLoyaltyVoucher && (
          <Text style={[texts.small, texts.red]}>{t('points.message.pointsDisabled')}</Text>
        )}
        <View style={panelStyles.row}>
          <Text style={[texts.note, sharedStyles.flex1]}>
            {t('points.label.member', { cardNumber: formatCardNumber(props.defaultMemberCardNumber) })}
          </Text>
          {isOpen && props.userHaveMoreThanOneCard && (
            <Pressable
              role="button"
              hitSlop={12}
              onPress={props.onSwitchCardPress}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <Text style={[texts.smallSemi, texts.red]}>{t('points.button.switchMember')}</Text>
            </Pressable>
          )}
        </View>
      </View>
    </>
  );
}

function Entry({
  intialValues = NO_POINTS,
  voucher,
  onConfirm,
  ...props
}: Props & { onConfirm: (points: string) => Promise<void> }) {
  const { t } = useTranslation();
  const placeholder = t('points.input.placeholder');
  const most = Math.min(props.total ?? 0, props.loyaltyPointsTotal ?? 0);
  const isPayable = (typed: string) => Number(typed) >= MINIMUM_POINTS_REDEEMABLE && Number(typed) <= most;
  const schema = formSchema({
    points: textField({ required: placeholder, rules: [must(isPayable, placeholder)] }),
  });
  const { control, setValue, handleSubmit } = useAppForm({ schema, initialValues: intialValues });
  const points = useWatch({ control, name: 'points' });
  const { isSubmitting } = useFormState({ control });
  const removal = useBusy(props.handleDelete);
  const [isFocused, setFocused] = useState(false);

  const hasOtherVoucher = voucher && !voucher.isLoyaltyVoucher;
  useEffect(() => {
    if (hasOtherVoucher) setValue('points', '');
  }, [hasOtherVoucher, setValue]);

  function submit() {
    Keyboard.dismiss();
    if (!voucher && !isSubmitting) void handleSubmit((values) => onConfirm(values.points))();
  }

  return (
    <View style={panelStyles.row}>
      <Input
        {...accessibility('points_input')}
        inputId="points"
        value={voucher?.isLoyaltyVoucher ? String(voucher.amount) : points}
        placeholder={placeholder}
        disabled={Boolean(voucher)}
        keyboardType="numeric"
        textContentType="telephoneNumber"
        autoCorrect={false}
        contextMenuHidden
        containerStyle={[
          panelStyles.field,
          isFocused ? styles.focused : styles.resting,
          voucher && sharedStyles.pressedContainer,
        ]}
        labelStyle={texts.grey}
        rightIcon={
          !voucher &&
          (isFocused || !!points) && (
            <IconButton
              accessibilityId="points_clear_button"
              {...spokenName(t('search.label.clear'))}
              icon={<CloseSmIcon />}
              onPress={() => setValue('points', '')}
            />
          )
        }
        onChangeText={(typed) => setValue('points', typed.replace(/\D/g, ''))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onSubmitEditing={submit}
        onPressLeftButton={() => {
          setValue('points', '');
          Keyboard.dismiss();
        }}
      />
      {voucher?.isLoyaltyVoucher ? (
        <Button
          {...pressTarget('points_delete_button')}
          outline
          title={t('global.delete')}
          loader={removal.isBusy}
          onPress={removal.run}
          style={sharedStyles.flex1}
        />
      ) : (
        <Button
          {...pressTarget('points_apply_button')}
          outline
          title={t('global.confirm')}
          disabled={Boolean(voucher) || !isPayable(points)}
          loader={isSubmitting}
          onPress={submit}
          style={sharedStyles.flex1}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  focused: { borderColor: colors.tds_global_color_black },
  resting: { borderColor: colors.tds_global_color_grey_20 },
});
