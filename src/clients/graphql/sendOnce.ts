/**
 * The `context` of a mutation that must not be repeated automatically. By default, a request without a reply is sent again,
 * although the service may already have made the change.
 */
export const SEND_ONCE = { sendOnce: true } as const;

/** The `context` of a query that the app sends in the background and repeats later. A failure shows no message. */
export const UNASKED = { ...SEND_ONCE, quiet: true } as const;

/**
 * The `context` of a mutation inside `sendAndCheck`. The client shows no message about a lost reply, because `sendAndCheck`
 * shows its own.
 */
export const SEND_AND_CHECK = { ...SEND_ONCE, quiet: true } as const;

/** The `context` of a mutation inside `saveAndCheck`. If no reply comes, the request is sent again automatically. */
export const REPEAT_AND_CHECK = { quiet: true } as const;
