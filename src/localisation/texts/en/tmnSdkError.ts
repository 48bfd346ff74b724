/**
 * Shared by eleven of the twelve codes below. Because they point to the same object, an edit here
 * changes the message for all of them.
 */
const tapToLinkAgain = {
  title: 'We have a tiny trouble',
  message:
    'To link your TrueMoney account with your Tovak Qor account again, please tap on the TrueMoney button.',
};

/**
 * Looked up by exact code, so `SDK0005` and `SDK00051` are separate entries. There is no default
 * entry, so a code not listed gives undefined. `SDK0404` has its own text because it asks for an
 * app update instead of another linking attempt.
 */
export const tmnSdkError = {
  SDK0000: tapToLinkAgain,
  SDK0001: tapToLinkAgain,
  SDK0002: tapToLinkAgain,
  SDK0003: tapToLinkAgain,
  SDK0004: tapToLinkAgain,
  SDK0005: tapToLinkAgain,
  SDK00051: tapToLinkAgain,
  SDK0400: tapToLinkAgain,
  SDK0401: tapToLinkAgain,
  SDK0404: {
    title: 'Please update Tovak Qor app to the latest version',
    message: 'After updating the app, you may try to link  with the TrueMoney account again.',
  },
  SDK1000: tapToLinkAgain,
  C2BG4001: tapToLinkAgain,
};
