/** Creates an HTML element. The browser versions of the platform modules use it to render outside the app's React views. */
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
