import { setFlagsAction } from '@/configuration/flags/actions';
import { defaultFlags } from '@/configuration/flags/defaultFlags';
import { storeFacade } from '@/core/storeFacade';
import { remoteConfig } from '@/platform/remoteConfig';
import { remoteValue } from '@/platform/remoteConfig/remoteValue';
import { storiesOf } from './storyGroups';

function flagsOfShownStory() {
  const [component = '', name] = location.hash.slice(1).split('/').map(decodeURIComponent);
  return storiesOf(component).find((story) => story.name === name)?.flags ?? [];
}

/**
 * Turns on only the flags that the displayed story lists. All debug-menu switches are on, because a flag needs both its switch
 * and its remote value.
 */
export function followStoryFlags() {
  storeFacade.dispatch(
    setFlagsAction(Object.fromEntries(Object.keys(defaultFlags).map((flag) => [flag, true]))),
  );
  remoteConfig.lastFetchStatus = () => 'success';
  remoteConfig.getValue = (key) => remoteValue(flagsOfShownStory().includes(key) || '');
}
