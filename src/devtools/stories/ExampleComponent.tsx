import { View, type ViewProps } from 'react-native';
import { colors } from '@/design/tokens/colors';

/** An example for the component catalogue. No screen of the app uses it. */
export const ExampleComponent = (props: ViewProps) => (
  <View style={{ height: 100, backgroundColor: colors.tds_global_color_red }} {...props} />
);
