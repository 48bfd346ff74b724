/**
 * English welcome text for TovakClick customers. In `v2content` the first two parts end with a
 * line break, so joining them in numeric order gives three lines.
 */
export const tovakClickOnboarding = {
  label: {
    title: 'Welcome, TovakClick customers',
    titlev2: 'Already shopping with TovakClick?',
    desc: 'Use your TovakClick account to shop on {{appName}}',
    v2content: {
      _1: 'Login with the account you already have\n',
      _2: 'Keep your order history and lists\n',
      _3: 'Carry on earning points',
    },
  },
  button: {
    loginOrRegister: 'Login or register',
  },
};
