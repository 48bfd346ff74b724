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
   * The values that the form shows at first. If they change later, for example when data has loaded, the form shows the new
   * values, but keeps what the customer has typed.
   */
  initialValues: Values;
  /** The name under which `useDraft` stores what the customer has typed. Without a name, nothing is stored. */
  draft?: string;
  /**
   * Set this if the fields only make sense together, such as those of a bank account. Once the customer has changed one field,
   * new `initialValues` no longer change the other fields.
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

/**
 * Creates a form. The form is validated when it opens, and at every change and blur. A submit returns the values exactly as
 * typed.
 */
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

/** Use this hook instead of `form.formState`: the React Compiler does not notice when `formState` changes. */
export function useFormStatus<Values extends FieldValues>(control: Control<Values>) {
  // The library changes the object `touchedFields` in place, so memoised code would miss the change.
  'use no memo';
  const { isValid, isDirty, touchedFields } = useFormState({ control });
  return { isValid, isDirty, isTouched: Object.keys(touchedFields).length > 0 };
}
