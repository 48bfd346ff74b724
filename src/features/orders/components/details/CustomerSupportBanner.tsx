import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { spokenName } from '@/design/accessibility';
import { CentredText } from '@/design/atoms/CentredText';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { openLineAppAction, openSupportPhoneAction } from '@/features/app/actions';
import { CallSupportSimpleIcon, LineSimpleIcon } from '@/icons';
import { orderStyles } from '../orderStyles';

const ICON_SIZE = 42;

export function CustomerSupportBanner({ isShopify }: { isShopify?: boolean }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  return (
    <View style={styles.box}>
      <CentredText style={orderStyles.note}>
        {t(isShopify ? 'order.customerSupport.banner' : 'order.customerSupport.bannerRegular')}
      </CentredText>
      <View style={styles.buttons}>
        <IconButton
          accessibilityId="order_support_chat"
          {...spokenName(t('global.chat'))}
          hitSlop={8}
          icon={<LineSimpleIcon size={ICON_SIZE} />}
          onPress={() => dispatch(openLineAppAction())}
        />
        <IconButton
          accessibilityId="order_support_call"
          {...spokenName(t('global.call'))}
          hitSlop={8}
          icon={<CallSupportSimpleIcon size={ICON_SIZE} />}
          onPress={() => dispatch(openSupportPhoneAction())}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    padding: spaces.tds_global_space_16,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  buttons: { flexDirection: 'row', gap: spaces.tds_global_space_24 },
});
