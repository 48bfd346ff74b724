import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { roundUptoTwoDecimals } from '@/clients/library/product/values';
import { BASKET_SECTION_LIST_V2_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { accessibility, spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { MarketplaceShopType, ProductUnavailableReasonCodes } from '@/features/product/types';
import { InfoSmIcon, TruckOutlinedIcon } from '@/icons';
import { getAlcoholVolumeInLiters } from '../../basketUtils/totals';
import { ALCOHOL_VOLUME_THRESHOLD } from '../../constants';
import type { BasketSection } from '../../types';
import { StrongMarked } from '../richText';
import { texts } from '../textStyles';
import { Band, HeaderRow, LinkLabel } from './parts';

type Props = { section: BasketSection; onInfoPress: (marketplaceType: string) => void };

const DARK_RED = colors.tds_global_color_red_100;
const { ALCOHOL_LESS_THAN_REQUIRED_QUANTITY, ALCOHOL_PROHIBITED_PERIOD, EXPIRED_ALCOHOL_LICENSE } =
  ProductUnavailableReasonCodes;

/** The older version of a section's header. Sections of lines that can't be bought always have this header. */
export function BasketListSection({ section, onInfoPress }: Props) {
  const { title, description, marketplaceType = MarketplaceShopType.CONSIGNMENT } = section;
  const explain = () => onInfoPress(marketplaceType);

  return (
    <View {...accessibility('basket_section')}>
      {section.unavailableReasonCode ? (
        <AlcoholBlock section={section} onPress={explain} />
      ) : (
        <StatusBand header={section.header} index={section.index} />
      )}
      {!!title && !!description && (
        <HeaderRow>
          <TruckOutlinedIcon />
          <View style={sharedStyles.flex1}>
            <Text style={texts.note}>{title}</Text>
            <Text style={texts.smallSemi}>{description}</Text>
          </View>
          <IconButton
            accessibilityId="shipment_info_icon_in_basket"
            {...spokenName(title)}
            icon={<InfoSmIcon color={colors.tds_global_color_grey_40} />}
            onPress={explain}
          />
        </HeaderRow>
      )}
    </View>
  );
}

function StatusBand({ header, index }: Pick<BasketSection, 'header' | 'index'>) {
  const isSolid = useFeatureToggle(BASKET_SECTION_LIST_V2_ENABLED);
  if (!header) return null;
  const red = isSolid ? colors.tds_global_color_red_10 : colors.withOpacity(colors.tds_global_color_red, 0.1);
  const look =
    index === 0 ? { background: red, color: DARK_RED } : { background: colors.tds_global_color_green_20 };
  return (
    <Band isStrong {...look}>
      {header}
    </Band>
  );
}

function AlcoholBlock({ section, onPress }: { section: BasketSection; onPress: () => void }) {
  const { t } = useTranslation();
  const code = section.unavailableReasonCode;
  if (code !== ALCOHOL_LESS_THAN_REQUIRED_QUANTITY)
    return (
      <Band isStrong background={colors.tds_global_color_red_10} color={DARK_RED}>
        {code === ALCOHOL_PROHIBITED_PERIOD && t('alcohol.title.alcoholSalesProhibited')}
        {code === EXPIRED_ALCOHOL_LICENSE && t('alcohol.title.renewYouLicense')}
      </Band>
    );

  const volume = roundUptoTwoDecimals(ALCOHOL_VOLUME_THRESHOLD - getAlcoholVolumeInLiters(section.data));
  return (
    <>
      <HeaderRow>
        <View style={sharedStyles.flex1}>
          <Text style={texts.mediumSemi}>{section.productType}</Text>
          <LinkLabel text={t('alcohol.label.readT&C')} onPress={onPress} />
        </View>
        <Text style={[texts.note, { alignSelf: 'flex-start' }]}>{t('alcohol.message.minimumPurchase')}</Text>
      </HeaderRow>
      <Band background={colors.tds_global_color_pink_40} color={DARK_RED}>
        <StrongMarked i18nKey="alcohol.message.addMoreAlcohol" values={{ volume }} />
      </Band>
    </>
  );
}
