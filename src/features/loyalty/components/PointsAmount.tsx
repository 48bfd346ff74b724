import { View } from 'react-native';
import { formatPriceWithoutDecimal } from '@/core/money';
import { Text } from '@/design/atoms/Text';
import { fonts } from '@/design/tokens/fonts';
import { LoyaltyPointsIcon } from '@/icons';
import { offerStyles } from './offerStyles';

export const PointsAmount = ({ points, testID }: { points?: number; testID?: string }) => (
  <View style={offerStyles.row}>
    <LoyaltyPointsIcon size={16} />
    <Text testID={testID} style={fonts.style.tds_ui_font_body_semi}>
      {formatPriceWithoutDecimal(points)}
    </Text>
  </View>
);
