export type Session = {
  accessToken: string;
  /** The bearer of every client but the authentication client, and the value of the identity cookies. */
  idToken: string;
  /** The bearer of the authentication client. */
  sessionId: string;
  /** The instant at which the tokens run out, in UTC. */
  expiresIn: string;
};

export type SessionRequest = {
  sessionId: string;
  /** Renews the tokens instead of reading the current ones. */
  refresh: boolean;
  /** Sent along by the sign-in pages; not read. */
  customerId?: string;
  /** A further try that the customer did not ask for: its failure shows no message. */
  quiet?: boolean;
};
