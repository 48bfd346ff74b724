import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { type Control, type FieldValues, type Resolver, useForm, useFormState } from 'react-hook-form';
import type { z } from 'zod';
import { useLanguage } from '@/localisation/locale';

type Options<Values> = {
  schema: z.ZodType;
  /** The form starts again when their content changes, and at no other time. */
  initialValues: Values;
};

/** Checks on every change and blur, and when first shown. A submit gets the values as they were typed. */
export function useAppForm<Values extends FieldValues>({ schema, initialValues }: Options<Values>) {
  const form = useForm<Values>({
    values: initialValues,
    mode: 'all',
    resolver: zodResolver(schema as z.ZodType<Values, Values>, undefined, { raw: true }) as Resolver<Values>,
  });

  const { trigger } = form;
  const language = useLanguage();
  const start = JSON.stringify(initialValues);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a fresh start clears the errors, and they hold translated texts
  useEffect(() => void trigger(), [trigger, language, start]);

  return form;
}

/** In place of `form.formState`, whose changes the React Compiler does not see. */
export function useFormStatus<Values extends FieldValues>(control: Control<Values>) {
  // The library changes `touchedFields` in place.
  'use no memo';
  const { isValid, isDirty, touchedFields } = useFormState({ control });
  return { isValid, isDirty, isTouched: Object.keys(touchedFields).length > 0 };
}
