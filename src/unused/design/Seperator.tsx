// Screens draw their lines by the borders of what they part.
import { View, type ViewProps } from 'react-native';

/** A line, or a gap, that is drawn wholly by the caller's style. */
export const Seperator = ({ style }: Pick<ViewProps, 'style'>) => <View style={style} />;
