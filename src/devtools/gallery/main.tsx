import { registerRootComponent } from 'expo';
import { attachStore } from '@/core/storeFacade';
import { hideMessage } from '@/design/flashMessage/showFlashMessage';
import { loadFonts } from '@/design/loadFonts';
import { toAppLanguage } from '@/localisation/language';
import { showLanguage } from '@/localisation/translator';
import { Gallery } from './Gallery';
import { createStoryStore, StoryHost } from './StoryHost';
import { followStoryFlags } from './storyFlags';
import { componentNames, storiesOf } from './storyGroups';

const store = createStoryStore();
attachStore(store);
followStoryFlags();
loadFonts();
window.addEventListener('hashchange', hideMessage);

// Read by scripts/shots/components.ts.
Object.assign(window, { gallery: { componentNames, storiesOf } });

showLanguage(toAppLanguage(new URLSearchParams(location.search).get('lang') ?? undefined)).then(() =>
  registerRootComponent(() => (
    <StoryHost store={store}>
      <Gallery />
    </StoryHost>
  )),
);
