/** Text that is already HTML, so it is not escaped. */
export class Markup {
  constructor(readonly text: string) {}
}

type Value = Markup | string | number | false | undefined | readonly Value[];

function render(value: Value): string {
  if (value instanceof Markup) return value.text;
  if (Array.isArray(value)) return value.map(render).join('');
  if (value === undefined || value === false) return '';
  return String(value).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}

/** A template for HTML. It escapes all values except `Markup`. */
export const markup = (parts: TemplateStringsArray, ...values: Value[]) =>
  new Markup(parts.map((part, index) => part + render(values[index])).join(''));
