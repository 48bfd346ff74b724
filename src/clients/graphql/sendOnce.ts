/**
 * The `context` of a mutation that is not safe to repeat. A request without a reply is otherwise sent again, though
 * the service may have done the work.
 */
export const SEND_ONCE = { sendOnce: true } as const;

/** The `context` of a read that the app repeats by itself. Nobody waits for it, so its failure is no message. */
export const UNASKED = { ...SEND_ONCE, quiet: true } as const;

/** The `context` of a mutation under `sendAndCheck`, which speaks of a missing reply only when the work is missing too. */
export const SEND_AND_CHECK = { ...SEND_ONCE, quiet: true } as const;

/** The same under `saveAndCheck`: the app sends it again by itself. */
export const REPEAT_AND_CHECK = { quiet: true } as const;
