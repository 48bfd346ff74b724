import { linking } from '@/platform/linking';

type Launch = { link?: string };

/**
 * The link that launched the app, if any. Undefined until `followLaunchLink` has run once. After a maintenance, the screens
 * mount again and must not follow the link a second time.
 */
let launch: Launch | undefined;

export const hasLaunchLink = () => Boolean(launch?.link);

export async function followLaunchLink(follow: (link: string) => void) {
  if (launch) return;
  const current: Launch = {};
  launch = current;
  current.link = await linking.getInitialURL();
  if (current.link) follow(current.link);
}

/**
 * Forgets the link that launched the app, so that the next launch follows its own link. Android may close the app's screens but
 * keep its code running.
 */
export function forgetLaunch() {
  launch = undefined;
}
