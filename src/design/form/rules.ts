import { z } from 'zod';

/** Gives the message for a text that breaks the rule. */
export type Rule = (text: string) => string | undefined;

export const must =
  (holds: (text: string) => boolean, message: string): Rule =>
  (text) =>
    holds(text) ? undefined : message;

export const minLength = (least: number, message: string) => must((text) => text.length >= least, message);
export const maxLength = (most: number, message: string) => must((text) => text.length <= most, message);
// `search`, because `test` remembers its place in a pattern with the "g" flag.
export const matches = (pattern: RegExp, message: string) =>
  must((text) => text.search(pattern) >= 0, message);

type TextField = {
  /** The message for an empty text. Without one the field is optional. */
  required?: string;
  /** The rules see the text without the blanks at its ends. The form keeps it as typed. */
  trim?: boolean;
  rules?: Rule[];
};

function firstMessage(typed: string, { required, trim, rules = [] }: TextField) {
  const text = trim ? typed.trim() : typed;
  return text ? rules.map((rule) => rule(text)).find(Boolean) : required;
}

/** An empty text counts as absent: it breaks `required` and no other rule. Only the first broken rule speaks. */
export const textField = (field: TextField = {}) =>
  z
    .string()
    .nullish()
    .superRefine((typed, context) => {
      const message = firstMessage(typed ?? '', field);
      if (message) context.addIssue({ code: 'custom', message });
    });

/** A box that must be ticked. It has no message: it only keeps the form invalid. */
export const ticked = () => z.literal(true, '');

/** Values without a rule pass. */
export const formSchema = <Shape extends z.ZodRawShape>(shape: Shape) => z.looseObject(shape);

/** The first message of each faulty field. */
export function errorsOf(schema: z.ZodType, values: unknown): Record<string, string> {
  const issues = schema.safeParse(values).error?.issues ?? [];
  return Object.fromEntries(issues.map(({ path, message }) => [path.join('.'), message]).reverse());
}
