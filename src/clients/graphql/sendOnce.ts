/**
 * The `context` of a mutation that is not safe to repeat. A request without a reply is otherwise sent again, though
 * the service may have done the work.
 */
export const SEND_ONCE = { sendOnce: true } as const;
