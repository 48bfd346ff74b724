import { linking } from '@/platform/linking';

type Launch = { link?: string };

/** The link that launched the app. It is stored, so that the app does not follow the link again after a maintenance. */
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
 * Forgets the link that launched the app, so that the next launch follows its own link. On Android, the code may keep running
 * between two launches.
 */
export function forgetLaunch() {
  launch = undefined;
}
