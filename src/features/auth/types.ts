export type Session = {
  accessToken: string;
  /** The bearer token of all clients except the authentication client, and the value of the identity cookies. */
  idToken: string;
  /** The bearer token of the authentication client. */
  sessionId: string;
  /** When the tokens expire, in UTC. */
  expiresIn: string;
};

export type SessionRequest = {
  sessionId: string;
  /** If true, renews the tokens instead of loading the current ones. */
  refresh: boolean;
  /** The sign-in pages send this id, but the app does not use it. */
  customerId?: string;
  /** If true, this is an automatic retry, so a failure shows no message. */
  quiet?: boolean;
};
