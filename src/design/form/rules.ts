import { z } from 'zod';

/** Returns the error message if the text breaks the rule. */
export type Rule = (text: string) => string | undefined;

export const must =
  (holds: (text: string) => boolean, message: string): Rule =>
  (text) =>
    holds(text) ? undefined : message;

export const minLength = (least: number, message: string) => must((text) => text.length >= least, message);
export const maxLength = (most: number, message: string) => must((text) => text.length <= most, message);
// Uses `search`, because `test` would start from the previous match if the pattern has the "g" flag.
export const matches = (pattern: RegExp, message: string) =>
  must((text) => text.search(pattern) >= 0, message);

type TextField = {
  /** The error message for an empty text. Without `required`, the field is optional. */
  required?: string;
  /** Checks the text without spaces at its start and end. The form still keeps the text as typed. */
  trim?: boolean;
  rules?: Rule[];
};

function firstMessage(typed: string, { required, trim, rules = [] }: TextField) {
  const text = trim ? typed.trim() : typed;
  return text ? rules.map((rule) => rule(text)).find(Boolean) : required;
}

/**
 * Creates the schema of a text field. An empty text is checked only against `required`, not against `rules`. Only the first
 * broken rule shows its message.
 */
export const textField = (field: TextField = {}) =>
  z
    .string()
    .nullish()
    .superRefine((typed, context) => {
      const message = firstMessage(typed ?? '', field);
      if (message) context.addIssue({ code: 'custom', message });
    });

/** A checkbox that must be ticked. Until then, the form is invalid, but no error message is shown. */
export const ticked = () => z.literal(true, '');

/** Creates the schema of a form. Fields without a rule are always valid. */
export const formSchema = <Shape extends z.ZodRawShape>(shape: Shape) => z.looseObject(shape);

/** Returns the first error message of each invalid field. */
export function errorsOf(schema: z.ZodType, values: unknown): Record<string, string> {
  const issues = schema.safeParse(values).error?.issues ?? [];
  return Object.fromEntries(issues.map(({ path, message }) => [path.join('.'), message]).reverse());
}
