/** For the browser's ports that draw something outside the app's own views. */
export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  css: string,
  ...children: (Node | string)[]
) {
  const node = document.createElement(tag);
  node.style.cssText = css;
  node.append(...children);
  return node;
}
