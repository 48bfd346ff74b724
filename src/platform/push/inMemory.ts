import type { OpenedNotification, Push, PushIdentity } from './types';

/** A push service that only remembers what it is told, and whose clicks come from `click`. */
export function inMemoryPush(hasPermission: () => Promise<boolean>) {
  const identity: PushIdentity = { aliases: {}, tags: {}, triggers: {} };
  const listeners = new Set<(notification: OpenedNotification) => void>();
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
    onNotificationClick(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };

  const click = (notification: OpenedNotification) => {
    for (const listener of listeners) listener(notification);
  };
  return { push, identity, click };
}
