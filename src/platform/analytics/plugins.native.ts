import {
  getAnalytics,
  logEvent,
  logScreenView,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import {
  DestinationPlugin,
  type IdentifyEventType,
  Plugin,
  PluginType,
  type ScreenEventType,
  type SegmentEvent,
  type TrackEventType,
} from '@segment/analytics-react-native';
import { AppsflyerPlugin } from '@segment/analytics-react-native-plugin-appsflyer';
import { attempt } from '../guard';
import type { Properties } from './types';

export class CustomPropertiesPlugin extends Plugin {
  override type = PluginType.enrichment;
  properties: Properties = {};

  override execute = (event: SegmentEvent) => ({
    ...event,
    context: { ...event.context, ...this.properties },
  });
}

/**
 * Forwards events to the attribution service, which measures advertising. Does not wait for a reply, because the service may
 * never reply.
 */
class AttributionPlugin extends AppsflyerPlugin {
  override async track(event: TrackEventType) {
    void attempt('Forwarding an event to the attribution service', () => super.track(event));
    return event;
  }
}

/** `hasInitialized` stops the plugin from starting the attribution SDK a second time with other options. */
export const createAppsFlyerPlugin = (): Plugin =>
  Object.assign<Plugin, object>(new AttributionPlugin(), { hasInitialized: true });

export const setFirebaseUserId = (id: string) =>
  attempt('Naming the user for Firebase Analytics', () => setUserId(getAnalytics(), id));

/** Converts an event's name to the form that Firebase accepts: at most 40 letters, digits and underscores. */
const firebaseName = (name: string) => name.replace(/\W/g, '_').slice(0, 40);

/** Converts user properties to texts, because Firebase accepts nothing else. Leaves out objects. */
const flatTexts = (traits: Properties = {}) =>
  Object.fromEntries(
    Object.entries(traits)
      .filter(([, value]) => value !== undefined && typeof value !== 'object')
      .map(([name, value]) => [name, String(value)]),
  );

/**
 * Replaces the published Firebase plugin. That plugin calls a default export which this version of the Firebase package no
 * longer has.
 */
export class FirebasePlugin extends DestinationPlugin {
  override key = 'Firebase';

  override async identify(message: IdentifyEventType) {
    if (message.userId) await setFirebaseUserId(message.userId);
    await attempt('Forwarding traits', () => setUserProperties(getAnalytics(), flatTexts(message.traits)));
    return message;
  }

  override async track(message: TrackEventType) {
    await attempt('Forwarding an event', () =>
      logEvent(getAnalytics(), firebaseName(message.event), message.properties),
    );
    return message;
  }

  override async screen(message: ScreenEventType) {
    const screen = { screen_name: message.name, screen_class: message.name, ...message.properties };
    await attempt('Forwarding a screen', () => logScreenView(getAnalytics(), screen));
    return message;
  }
}
