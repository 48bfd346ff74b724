/**
 * Splits a text into letters. Thai marks above or below a letter stay with the letter, because they need no width of their own.
 */
export const lettersOf = (text: string) => text.match(/[\s\S][\u0E31\u0E34-\u0E3A\u0E47-\u0E4E]*/g) ?? [];
