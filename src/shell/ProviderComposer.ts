import { type ComponentType, createElement, type PropsWithChildren, type ReactNode } from 'react';

export type ProviderEntry = { Provider: ComponentType<PropsWithChildren>; props: object };

export const provider = <Props extends object>(
  Provider: ComponentType<Props>,
  props?: Omit<Props, 'children'>,
): ProviderEntry => ({
  Provider: Provider as ComponentType<PropsWithChildren>,
  props: props ?? {},
});

/** Wraps `children` in the providers. The first provider is the outermost. */
export function ProviderComposer({
  providers = [],
  children,
}: PropsWithChildren<{ providers?: ProviderEntry[] }>) {
  return providers.reduceRight<ReactNode>(
    (inner, { Provider, props }) => createElement(Provider, props, inner),
    children,
  );
}
