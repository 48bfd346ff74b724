import type { PropsWithChildren } from 'react';
import { useGetTabStackScreenContentStyle } from '../hooks/tabStackHooks';
import { appRouter } from '../routers';
import { ShoppingScrollProvider } from '../scrollContexts';
import { usePages } from './pages';
import { type Options, StackNavigator, titled } from './Stack';

/** The stack of a tab. It contains the tab's own screens, and the pages that any screen may open. */
export function TabStack({ options, children }: PropsWithChildren<{ options?: Options }>) {
  const contentStyleOf = useGetTabStackScreenContentStyle();
  const pages = usePages();

  return (
    <ShoppingScrollProvider>
      <StackNavigator
        UNSTABLE_router={appRouter}
        screenOptions={({ route }) => ({
          ...titled(),
          presentation: 'card',
          contentStyle: contentStyleOf(route),
          ...options,
        })}
      >
        {children}
        {pages}
      </StackNavigator>
    </ShoppingScrollProvider>
  );
}
