type Words = Record<
  | 'accumulation'
  | 'redemption'
  | 'receipt'
  | 'invitation'
  | 'countedPurchases'
  | 'countedFreshFood'
  | 'cycle'
  | 'exclusions'
  | 'returns'
  | 'separateNumbers'
  | 'payout'
  | 'pointValue'
  | 'withholdingTax',
  string
> & { termsOfUse: string[] };

/** Joins clauses with their numbers. The number of a clause must never change, because members may quote it. */
const clauses = (byNumber: Record<number, string>) =>
  Object.entries(byNumber)
    .map(([number, text]) => `${number}. ${text}`)
    .join('</br></br>');

/** The legal conditions of the monthly campaigns. The clauses have the same numbers in every language. */
export function campaignConditions(words: Words) {
  const { invitation, cycle, exclusions, returns, payout, pointValue } = words;
  const termsOfUseFrom = (first: number) =>
    Object.fromEntries(words.termsOfUse.map((text, index) => [first + index, text]));

  return {
    pelvar: {
      part1: {
        header: words.accumulation,
        content: clauses({
          1: invitation,
          2: words.countedPurchases,
          3: cycle,
          5: exclusions,
          6: returns,
          7: words.separateNumbers,
        }),
      },
      part2: {
        header: words.redemption,
        content: clauses({ 1: payout, 2: pointValue, 3: words.withholdingTax }),
      },
      part3: { header: words.accumulation, content: clauses(termsOfUseFrom(4)) },
    },
    ostelo: {
      part1: {
        header: words.accumulation,
        content: clauses({ 1: invitation, 2: words.countedFreshFood, 3: cycle, 4: exclusions, 5: returns }),
      },
      part2: {
        header: words.receipt,
        content: clauses({ 1: payout, 2: pointValue, ...termsOfUseFrom(3) }),
      },
    },
  };
}
