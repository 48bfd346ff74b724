/**
 * English titles for pages opened in the web view.
 */
export const webview = {
  title: {
    account: 'Account',
    profile: 'Profile',
    generateTMID: 'TMID Generation',
    liveVideos: 'Live clips',
  },
};
