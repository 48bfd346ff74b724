import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSavePhotoToGallery } from '@/core/saveFiles';
import { useConvertComponentToImg } from '@/core/useConvertComponentToImg';
import { Text } from '@/design/atoms/Text';
import { Barcode } from '@/design/components/Barcode';
import { showFailure, showSuccess } from '@/design/flashMessage/outcomeMessages';
import { pointToSettings } from '@/design/pointToSettings';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import {
  CheckCircleFilledIcon,
  CrossCircleIcon,
  LockKeyIcon,
  SearchV2Icon,
  VoucherDownloadIcon,
} from '@/icons';
import { trackError } from '@/tracking/trackError';
import { offerStyles } from '../../components/offerStyles';
import type { RewardVoucher } from '../../types';
import {
  DIGITAL_VOUCHER_CODE_FORMAT,
  DUMMY_VOUCHER_NUMBER,
  VoucherBarcodeStatus,
  ZOOM_ICON_HEIGH,
  ZOOM_ICON_WIDTH,
} from '../rewardVoucherConstants';
import { useRewardClick } from '../useRewardClick';
import { ScannableDigitalVoucher } from './ScannableDigitalVoucher';

export const SLOT_WIDTH = 280;

function Code({ value, isDimmed }: { value: string; isDimmed?: boolean }) {
  return (
    <View aria-hidden={isDimmed} style={[styles.code, isDimmed && styles.dimmed]}>
      <Barcode
        value={value}
        format={DIGITAL_VOUCHER_CODE_FORMAT}
        height={spaces.tds_global_space_64}
        maxWidth={SLOT_WIDTH - spaces.tds_global_space_64}
      />
      <Text style={fonts.style.tds_ui_font_body_semi}>{value}</Text>
    </View>
  );
}

export function EmptySlot() {
  const { t } = useTranslation();
  return (
    <View testID="voucher_slot_empty" style={[styles.slot, styles.empty]}>
      <Code value={DUMMY_VOUCHER_NUMBER} isDimmed />
      <View style={styles.foot}>
        <LockKeyIcon size={20} />
        <Text style={fonts.style.tds_ui_font_medium_semi}>{t('loyalty.rewardsCampaign.unlock')}</Text>
      </View>
    </View>
  );
}

type Props = {
  voucher: RewardVoucher;
  /** Called when the customer closes the enlarged voucher, because a shop may have scanned it. */
  onScanned: () => void;
};

export function VoucherSlot({ voucher, onScanned }: Props) {
  const { t } = useTranslation();
  if (voucher.status === VoucherBarcodeStatus.UNUSED)
    return <UnusedVoucher voucher={voucher} onScanned={onScanned} />;

  const isUsed = voucher.status === VoucherBarcodeStatus.USED;
  return (
    <View testID="voucher_slot_spent" style={styles.slot}>
      <Code value={voucher.voucherId} isDimmed={!voucher.campaignId} />
      <View style={styles.foot}>
        {isUsed ? (
          <CheckCircleFilledIcon color={colors.tds_global_color_green_40} />
        ) : (
          <CrossCircleIcon size={20} color={colors.tds_global_color_grey_40} />
        )}
        <Text style={fonts.style.tds_ui_font_medium_semi}>
          {t(`loyalty.rewardsCampaign.digitalVoucher.${isUsed ? 'used' : 'expired'}`)}
        </Text>
      </View>
    </View>
  );
}

function UnusedVoucher({ voucher: { voucherId, campaignId }, onScanned }: Props) {
  const { t } = useTranslation();
  const reportClick = useRewardClick();
  const [picture, capture] = useConvertComponentToImg({ result: 'base64' });
  const { savePhotoToGallery } = useSavePhotoToGallery();
  const [isEnlarged, setEnlarged] = useState(false);

  function save() {
    reportClick('REWARDS_CENTER_DOWNLOAD', { campaignId });
    capture()
      .then((png) => savePhotoToGallery(png, `voucher-${voucherId}.png`))
      .catch((failure) => void trackError(failure))
      .then((outcome) => {
        if (outcome?.isPermissionBlocked) pointToSettings('screens.noPhotos');
        else if (outcome?.isSavedPhoto) showSuccess('loyalty.rewardsCampaign.imgSaved');
        else showFailure();
      });
  }

  function enlarge() {
    reportClick('REWARDS_CENTER_ENLARGE', { campaignId });
    setEnlarged(true);
  }

  function putAway() {
    setEnlarged(false);
    onScanned();
  }

  return (
    <View testID="voucher_slot_unused" style={styles.slot}>
      <View ref={picture} collapsable={false}>
        <Code value={voucherId} />
      </View>
      <View style={styles.foot}>
        <Pressable role="button" testID="voucher_save" onPress={save} style={styles.control}>
          <VoucherDownloadIcon />
          <Text style={offerStyles.link}>{t('loyalty.rewardsCampaign.digitalVoucher.save')}</Text>
        </Pressable>
        <Pressable role="button" testID="voucher_enlarge" onPress={enlarge} style={styles.control}>
          <SearchV2Icon
            color={colors.tds_global_color_black}
            width={ZOOM_ICON_WIDTH}
            height={ZOOM_ICON_HEIGH}
          />
          <Text style={offerStyles.link}>{t('loyalty.rewardsCampaign.digitalVoucher.enlarge')}</Text>
        </Pressable>
      </View>
      <ScannableDigitalVoucher voucherNumber={voucherId} showModal={isEnlarged} closeModal={putAway} />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: {
    width: SLOT_WIDTH,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_30,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_white,
  },
  empty: { borderStyle: 'dashed' },
  code: {
    alignItems: 'center',
    gap: spaces.tds_global_space_4,
    paddingTop: spaces.tds_global_space_16,
    paddingBottom: spaces.tds_global_space_8,
    backgroundColor: colors.tds_global_color_white,
  },
  dimmed: { opacity: 0.08 },
  foot: {
    ...sharedStyles.dividerTop,
    height: spaces.tds_global_space_46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.tds_global_space_8,
  },
  control: { ...offerStyles.row, flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
});
