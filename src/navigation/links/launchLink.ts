import { linking } from '@/platform/linking';

type Launch = { link?: string };

/**
 * The link that launched the app. It is stored, so that the app does not follow the link again when it remounts after
 * maintenance.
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
 * Forgets the link that launched the app. Otherwise, the next launch would ignore its own link on Android, where the code may
 * keep running between two launches.
 */
export function forgetLaunch() {
  launch = undefined;
}
