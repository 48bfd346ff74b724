import { View, type ViewProps } from 'react-native';
import { colors } from '@/design/tokens/colors';

/** The template of the component catalogue; no screen shows it. */
export const ExampleComponent = (props: ViewProps) => (
  <View style={{ height: 100, backgroundColor: colors.tds_global_color_red }} {...props} />
);
