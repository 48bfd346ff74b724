/** Each with the Thai marks above and below it, which take no room of their own. */
export const lettersOf = (text: string) => text.match(/[\s\S][\u0E31\u0E34-\u0E3A\u0E47-\u0E4E]*/g) ?? [];
