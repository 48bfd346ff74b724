import { type InAppMessageClickEvent, type NotificationClickEvent, OneSignal } from 'react-native-onesignal';
import { attempt, guard } from '../guard';
import type { Push } from './types';

// Whether `initialize` was called. The app must not call the service before that: on Android, the call would throw in native
// code, where JavaScript cannot catch the error.
let isStarted = false;

const safely =
  <Args extends unknown[]>(call: (...args: Args) => unknown) =>
  (...args: Args) =>
    void attempt('A call to the push service', () => isStarted && call(...args));

export const push: Push = {
  initialize: (appId) =>
    void attempt('Starting the push service', () => {
      if (!appId) return;
      OneSignal.initialize(appId);
      isStarted = true;
    }),
  login: safely((externalId) => OneSignal.login(externalId)),
  logout: safely(() => OneSignal.logout()),
  setLanguage: safely((language) => OneSignal.User.setLanguage(language)),
  addAlias: safely((label, id) => OneSignal.User.addAlias(label, id)),
  removeAliases: safely((labels) => OneSignal.User.removeAliases(labels)),
  addTags: safely((tags) => OneSignal.User.addTags(tags)),
  removeTags: safely((keys) => OneSignal.User.removeTags(keys)),
  addTrigger: safely((key, value) => OneSignal.InAppMessages.addTrigger(key, value)),
  removeTriggers: safely((keys) => OneSignal.InAppMessages.removeTriggers(keys)),
  hasPermission: () =>
    guard(
      'Reading the push permission',
      false,
      () => isStarted && OneSignal.Notifications.getPermissionAsync(),
    ),
  async requestPermission() {
    if (!isStarted) return { status: 'unavailable' };
    const { getPermissionAsync, canRequestPermission, requestPermission } = OneSignal.Notifications;
    try {
      if (await getPermissionAsync()) return { status: 'granted' };
      // Does not ask if the system no longer shows its prompt, because `requestPermission` may then never resolve.
      if (!(await canRequestPermission())) return { status: 'blocked' };
      return { status: (await requestPermission(false)) ? 'granted' : 'denied' };
    } catch (failure) {
      return { status: 'failed', failure };
    }
  },
  onNotificationClick(listener) {
    const onClick = ({
      notification: { notificationId, title, body, additionalData },
    }: NotificationClickEvent) => listener({ id: notificationId, title, body, additionalData });
    safely(() => OneSignal.Notifications.addEventListener('click', onClick))();
    return safely(() => OneSignal.Notifications.removeEventListener('click', onClick));
  },
  onInAppMessageClick(listener) {
    const onClick = ({ result }: InAppMessageClickEvent) => listener(result.actionId);
    safely(() => OneSignal.InAppMessages.addEventListener('click', onClick))();
    return safely(() => OneSignal.InAppMessages.removeEventListener('click', onClick));
  },
};
