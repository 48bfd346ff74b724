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
 * Turns on only the flags that the displayed story lists. A flag is on only if both its debug-menu switch and its remote value
 * are on. So this function turns on all switches, and the remote values decide.
 */
export function followStoryFlags() {
  storeFacade.dispatch(
    setFlagsAction(Object.fromEntries(Object.keys(defaultFlags).map((flag) => [flag, true]))),
  );
  remoteConfig.lastFetchStatus = () => 'success';
  remoteConfig.getValue = (key) => remoteValue(flagsOfShownStory().includes(key) || '');
}
