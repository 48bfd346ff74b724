declare module 'react-native-web' {
  /** An HTML element that takes a view's `style` and `testID`. */
  export function unstable_createElement(tag: string, props: object): import('react').ReactElement;
}
