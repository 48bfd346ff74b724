/**
 * Holds the English text for the maintenance notice and its prompt to turn on notifications.
 * `quitApp` occurs in all three groups with different wording, so a lookup must name the group
 * too.
 */
export const maintenance = {
  label: {
    weAreVerySorry: 'Oops!',
    infoText: 'Unfortunately the app is currently under maintenance. We will be back soon.',
    settingsTitle: 'Turn on Notifications',
    quitApp: 'We will notify you once maintenance is completed',
  },
  message: {
    quitApp: 'Click quit to close the app',
    openSettings: 'Open Settings',
    cancel: 'Cancel',
    disabledNotifications:
      'You disabled notifications. In order to receive updates you have to turn on Notifications.',
  },
  button: {
    notifyMe: 'Notify me',
    notNow: 'Not Now',
    settings: 'Settings',
    quitApp: 'Quit app',
  },
};
