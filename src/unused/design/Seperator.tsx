// Unused. Instead, screens use borders to separate their content.
import { View, type ViewProps } from 'react-native';

/** A line or a gap. `style` defines how it looks. */
export const Seperator = ({ style }: Pick<ViewProps, 'style'>) => <View style={style} />;
