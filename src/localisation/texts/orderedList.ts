export const orderedList = (...items: string[]) =>
  `<ol>${items.map((item) => `<li>${item}</li>`).join('')}</ol>`;
