declare module 'react-native-web' {
  /** Creates an HTML element that accepts the `style` and `testID` of a React Native view. */
  export function unstable_createElement(tag: string, props: object): import('react').ReactElement;
}
