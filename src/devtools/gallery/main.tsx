import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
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
window.addEventListener('hashchange', () => {
  hideMessage();
  hideMessage({ lasting: true });
});

// `scripts/shots/components.ts` reads this object.
Object.assign(window, { gallery: { componentNames, storiesOf } });

const language = toAppLanguage(new URLSearchParams(location.search).get('lang') ?? undefined);

/**
 * Loads the texts and then renders the gallery. The texts load inside this component, because Expo can load a chunk only after
 * a root component is registered.
 */
function Root() {
  const [hasTexts, setHasTexts] = useState(false);
  useEffect(() => {
    showLanguage(language).then(() => setHasTexts(true));
  }, []);
  return <StoryHost store={store}>{hasTexts && <Gallery />}</StoryHost>;
}

registerRootComponent(Root);
