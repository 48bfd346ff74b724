import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TovakQorBrandLogo, TovakQorBrandWordLogo } from '@/icons';

type BrandLogoProps = { sizeLogo?: number; color?: string; containerStyle?: StyleProp<ViewStyle> };

/** The logo on one line. */
export function BrandLogo({ sizeLogo, color, containerStyle }: BrandLogoProps) {
  return (
    <View style={containerStyle}>
      <TovakQorBrandLogo size={sizeLogo} color={color} />
    </View>
  );
}

/** The logo on two lines, always in the brand's red. */
export function BrandWordLogo({ size = 171 }: { size?: number }) {
  return <TovakQorBrandWordLogo size={size} />;
}
