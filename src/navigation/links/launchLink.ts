import { linking } from '@/platform/linking';

type Launch = { link?: string };

/**
 * How the app was started, with the link if there was one. The screens mount again after a maintenance, and must not follow
 * that link again.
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

/** Android may close the app's screens but keep its code running. The next launch must then follow its own link. */
export function forgetLaunch() {
  launch = undefined;
}
