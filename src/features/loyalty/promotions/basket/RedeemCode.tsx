import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { TextInput } from '@/design/atoms/TextInput';
import { Button } from '@/design/components/Button';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { texts } from '@/features/basket/components/textStyles';
import { selectHasDefaultTovakMemberCard } from '@/features/membership/selectors';
import { ChevronRightIcon } from '@/icons';
import { useLoyaltyRedeemAction } from '../../rewards/codes/useLoyaltyRedeemAction';
import { basketPageName, Events, trackBasketClick } from '../events';
import { LoyaltyQorPointTutorial } from './LoyaltyQorPointTutorial';

type Props = { onSuccess?: () => void; containerStyle?: StyleProp<ViewStyle> };

/** The form for an e-code. Only members with a default card see this form. */
export const RedeemCode = (props: Props) =>
  useAppSelector(selectHasDefaultTovakMemberCard) ? <Form {...props} /> : null;

function Form({ onSuccess, containerStyle }: Props) {
  const { t } = useTranslation();
  const pageName = basketPageName(useRoute().name);
  const { code, setCode, handleRedeem, loading } = useLoyaltyRedeemAction({ onSuccess, pageName });
  const [showsTutorial, setShowsTutorial] = useState(false);
  const canRedeem = code !== '' && !loading;

  function openTutorial() {
    trackBasketClick(Events.QORPOINT_TUTORIAL_OPEN);
    setShowsTutorial(true);
  }

  return (
    <View style={[styles.form, containerStyle]}>
      <Text style={[texts.body, texts.bold]}>{t('loyalty.qorPointPromotions.redeemInput.title')}</Text>
      <View style={styles.box}>
        <TextInput
          testID="promotion_code_field"
          value={code}
          placeholder={t('loyalty.qorPointPromotions.redeemInput.placeholder')}
          placeholderTextColor={colors.tds_global_color_grey_50}
          autoCorrect={false}
          autoCapitalize="none"
          style={[texts.body, styles.field]}
          onChangeText={setCode}
          onSubmitEditing={() => canRedeem && handleRedeem()}
        />
        <Button
          small
          title={t('loyalty.qorPointPromotions.redeemInput.redeem')}
          disabled={!canRedeem}
          onPress={() => handleRedeem()}
        />
      </View>
      <Pressable
        role="button"
        testID="how_to_get_code"
        hitSlop={8}
        style={styles.help}
        onPress={openTutorial}
      >
        <Text style={[texts.smallSemi, texts.red]}>
          {t('loyalty.qorPointPromotions.redeemInput.tutorial')}
        </Text>
        <ChevronRightIcon size={8} color={colors.tds_global_color_red_90} />
      </Pressable>
      <LoyaltyQorPointTutorial visible={showsTutorial} onClose={() => setShowsTutorial(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: spaces.tds_global_space_8 },
  box: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_12,
    borderWidth: 1,
    borderRadius: radius.tds_global_radius_8,
    borderColor: colors.tds_global_color_grey_30,
  },
  field: { flex: 1, minWidth: 0, height: '100%', padding: 0 },
  help: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_4,
  },
});
