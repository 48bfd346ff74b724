import { existsSync } from 'node:fs';
import path from 'node:path';

// The headless shell opens a page in half the time of the whole browser.
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];

const folders = String(process.env.PATH).split(path.delimiter);
const onPath = NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name))).find((file) =>
  existsSync(file),
);

/** The CHROMIUM setting, else the browser on PATH, else the one that Playwright installed. */
export const launchOptions = {
  executablePath: process.env.CHROMIUM ?? onPath,
  args: ['--disable-background-networking', '--disable-component-update', '--disable-quic'],
};

/** A time zone in which it is that hour now. */
export function zoneAt(hour: number) {
  const ahead = ((hour - new Date().getUTCHours() + 36) % 24) - 12;
  return `Etc/GMT${ahead > 0 ? '-' : '+'}${Math.abs(ahead)}`;
}

/** It is always about noon on this phone: the express stores keep the device's hours. */
export const phone = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  hasTouch: true,
  timezoneId: zoneAt(12),
};
