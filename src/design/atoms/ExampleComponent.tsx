import { View, type ViewProps } from 'react-native';

/** The template of the component catalogue; no screen shows it. */
export const ExampleComponent = (props: ViewProps) => (
  <View style={{ height: 100, backgroundColor: 'red' }} {...props} />
);
