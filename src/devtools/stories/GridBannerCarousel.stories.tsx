import { NavigationContext, useNavigation } from '@react-navigation/native';
import { noEffect, type Story } from '@/design/story';
import { GridBannerCarousel } from '@/features/content/sections/HotDealsSection';
import type { AppNavigation } from '@/navigation/types';
import { HOTDEALS_LIST_MOCK } from '../mocks/gridBanners';

function Sample() {
  const navigation = useNavigation<AppNavigation>();
  return (
    <NavigationContext value={{ ...navigation, navigate: noEffect }}>
      <GridBannerCarousel items={HOTDEALS_LIST_MOCK} title="Deals for you" positionOnPage={0} />
    </NavigationContext>
  );
}

export const stories: Story[] = [{ name: 'default', fullScreen: true, render: Sample }];
