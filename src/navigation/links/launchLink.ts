import { linking } from '@/platform/linking';

type Launch = { link?: string };

/** What started the app. The screens mount anew after a maintenance, and must not follow its link again. */
let launch: Launch | undefined;

export const hasLaunchLink = () => Boolean(launch?.link);

export async function followLaunchLink(follow: (link: string) => void) {
  if (launch) return;
  const current: Launch = {};
  launch = current;
  current.link = await linking.getInitialURL();
  if (current.link) follow(current.link);
}

/** Android may end the app's screens and keep its code, which the next launch then finds running. */
export function forgetLaunch() {
  launch = undefined;
}
