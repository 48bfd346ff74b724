/**
 * Returns props for the input `name`. With these props, the keyboard's arrows and return key move the focus to the previous and
 * next input in `order`.
 */
export function focusChain<Name extends string>(
  setFocus: (name: Name) => void,
  order: readonly Name[],
  name: Name,
) {
  const previous = order[order.indexOf(name) - 1];
  const next = order[order.indexOf(name) + 1];
  const goOn = () => next && setFocus(next);

  return {
    showArrows: true,
    previousArrowDisabled: !previous,
    nextArrowDisabled: !next,
    onPressPreviousArrow: () => previous && setFocus(previous),
    onPressNextArrow: goOn,
    onSubmitEditing: goOn,
    returnKeyType: next ? 'next' : 'done',
    submitBehavior: next ? 'submit' : 'blurAndSubmit',
  } as const;
}
