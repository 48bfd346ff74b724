import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent, useRef } from 'react';
import {
  type Control,
  type DefaultValues,
  type FieldValues,
  type Path,
  type Resolver,
  type UseFormReturn,
  useForm,
  useFormState,
} from 'react-hook-form';
import type { z } from 'zod';
import { useLanguage } from '@/localisation/locale';
import { useDraft } from './drafts';

type Options<Values> = {
  schema: z.ZodType;
  /**
   * The form starts again when their content changes, and at no other time. They may belong to a record that came late,
   * so what has been typed by then stays.
   */
  initialValues: Values;
  /** Under this name the form finds what was typed in it, if it went without having been left. */
  draft?: string;
  /**
   * The fields only count together, as those of a bank account do: with one that was typed, the others stay as they were
   * on show.
   */
  isWhole?: boolean;
};

function startAgain<Values extends FieldValues>(
  form: UseFormReturn<Values>,
  { initialValues, isWhole }: Options<Values>,
) {
  const names = Object.keys(form.getValues()) as Path<Values>[];
  const typed = names.filter((name) => form.getFieldState(name).isDirty);
  const kept = (isWhole && typed.length > 0 ? names : typed).map(
    (name) => [name, form.getValues(name)] as const,
  );
  form.reset(initialValues, { keepFieldsRef: true });
  for (const [name, value] of kept) form.setValue(name, value, { shouldDirty: true, shouldTouch: true });
}

/** Checks on every change and blur, and when first shown. A submit gets the values as they were typed. */
export function useAppForm<Values extends FieldValues>(options: Options<Values>) {
  const { schema, initialValues, draft, isWhole } = options;
  const form = useForm<Values>({
    defaultValues: initialValues as DefaultValues<Values>,
    mode: 'all',
    resolver: zodResolver(schema as z.ZodType<Values, Values>, undefined, { raw: true }) as Resolver<Values>,
  });

  useDraft(form, draft, initialValues, isWhole);

  const { trigger } = form;
  const language = useLanguage();
  const start = JSON.stringify(initialValues);
  const lastStart = useRef(start);
  const followStart = useEffectEvent(() => {
    if (lastStart.current !== start) startAgain(form, options);
    lastStart.current = start;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a fresh start clears the errors, and they hold translated texts
  useEffect(() => {
    followStart();
    void trigger();
  }, [trigger, language, start]);

  return form;
}

/** In place of `form.formState`, whose changes the React Compiler does not see. */
export function useFormStatus<Values extends FieldValues>(control: Control<Values>) {
  // The library changes `touchedFields` in place.
  'use no memo';
  const { isValid, isDirty, touchedFields } = useFormState({ control });
  return { isValid, isDirty, isTouched: Object.keys(touchedFields).length > 0 };
}
