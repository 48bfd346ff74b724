import type { OpenedNotification, PermissionAnswer, Push, PushIdentity } from './types';

function clicks<Click>() {
  const listeners = new Set<(click: Click) => void>();
  return {
    listen(listener: (click: Click) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    send(click: Click) {
      for (const listener of listeners) listener(click);
    },
  };
}

/** A push service that only stores data in memory. `click` and `clickInApp` simulate the customer's clicks. */
export function inMemoryPush(
  hasPermission: () => Promise<boolean>,
  requestPermission: () => Promise<PermissionAnswer>,
) {
  const identity: PushIdentity = { aliases: {}, tags: {}, triggers: {} };
  const notifications = clicks<OpenedNotification>();
  const inAppMessages = clicks<string | undefined>();
  const removeFrom = (kind: 'aliases' | 'tags' | 'triggers') => (keys: string[]) => {
    for (const key of keys) delete identity[kind][key];
  };

  const push: Push = {
    initialize: () => undefined,
    login: (externalId) => Object.assign(identity, { externalId }),
    logout: () => delete identity.externalId,
    setLanguage: (language) => Object.assign(identity, { language }),
    addAlias: (label, id) => Object.assign(identity.aliases, { [label]: id }),
    removeAliases: removeFrom('aliases'),
    addTags: (tags) => Object.assign(identity.tags, tags),
    removeTags: removeFrom('tags'),
    addTrigger: (key, value) => Object.assign(identity.triggers, { [key]: value }),
    removeTriggers: removeFrom('triggers'),
    hasPermission,
    requestPermission,
    onNotificationClick: notifications.listen,
    onInAppMessageClick: inAppMessages.listen,
  };

  return { push, identity, click: notifications.send, clickInApp: inAppMessages.send };
}
