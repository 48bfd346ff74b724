import { customers } from '@backend/data/customers';
import { backend } from '@backend/index';
import { inboxOf } from '@backend/services/notifications';
import { given, never, type Scene, type Scenes, signedIn, tap } from '../steps';

const messages: Scene = async (page) => {
  await signedIn(page);
  await tap(page, 'tab_shopping');
  await tap(page, 'notification_button');
};

export const scenes: Scenes = {
  messages: {
    all: messages,
    empty: given(() => inboxOf(customers[0]).splice(0), messages),
    loading: given(() => backend.fault({ on: 'notificationRecordsV2', until: never }), messages),
    failed: given(() => backend.fault({ on: 'notificationRecordsV2', status: 400 }), messages),
  },
};
