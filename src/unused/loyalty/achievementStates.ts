// Unused. Instead, `campaigns/progressProps` calculates a customer's progress in a campaign.
export type AchievementRule = {
  /** The lowest and the highest spending in the tier, in baht. The top tier may have no upper limit. */
  range: [from: number, to?: number];
  achievement: { type: 'fixed' | 'fixed-multiple' | 'percent'; value: number };
};

type Rules = readonly AchievementRule[];

function findTiers(spent: number, rules: Rules) {
  const unreached = rules.findIndex(({ range: [from] }) => from > spent);
  const open = rules.findIndex(({ range: [, to] }) => to === undefined);
  const lastIndex = open < 0 ? rules.length - 1 : open;
  return {
    lastIndex,
    nextIndex: unreached < 0 ? lastIndex : unreached,
    current: rules[unreached < 0 ? lastIndex : unreached - 1],
  };
}

function pointsFor(spent: number, rules: Rules) {
  const { type, value = 0 } = findTiers(spent, rules).current?.achievement ?? {};
  if (type === 'percent') return Math.round((spent * value) / 100);
  if (type !== 'fixed-multiple') return value;
  return Math.max(
    ...rules.map(({ range: [from], achievement }) =>
      from > 0 ? Math.floor(spent / from) * achievement.value : 0,
    ),
  );
}

export function getAchievementDetailedState(maxCap: number, spent: number, achievementRules: Rules) {
  const { lastIndex, nextIndex } = findTiers(spent, achievementRules);
  const topTierSum = achievementRules[lastIndex]?.range[0] ?? 0;
  const isTopTierReached = spent >= topTierSum;
  return {
    currentAchievementPoints: Math.min(maxCap, pointsFor(spent, achievementRules)),
    needSpendSumToNextTier: isTopTierReached ? 0 : (achievementRules[nextIndex]?.range[0] ?? 0) - spent,
    isTopTierReached,
    currentTier: isTopTierReached ? lastIndex + 1 : nextIndex,
    topTierSum,
    percent: isTopTierReached ? 100 : Math.floor((spent * 100) / topTierSum),
  };
}

export function getQuarterState(date = new Date()) {
  const position = date.getMonth() % 3;
  const first = date.getMonth() - position;
  return {
    numberOfQuarterByDate: first / 3 + 1,
    serialNumberOfMonthInQuarter: position + 1,
    idxsOfMonthsOfQuarter: [first, first + 1, first + 2],
    isFirstMonthInQuarter: position === 0,
    isSecondMonthInQuarter: position === 1,
    isThirdMonthInQuarter: position === 2,
  };
}

type Quarter = Record<'maxCap' | 'spent' | 'monthThreshold' | `amount_M${1 | 2 | 3}`, number> & {
  achievementRules: Rules;
};

/**
 * Returns the state of a campaign that lasts three months. The first two months succeed or fail when they are over. The third
 * month succeeds as soon as it reaches the threshold.
 */
export function getQuarterlyAchievementDetailedState(quarter: Quarter, today = new Date()) {
  const { maxCap, spent, achievementRules, monthThreshold } = quarter;
  const { serialNumberOfMonthInQuarter } = getQuarterState(today);
  const isStartedSecondMonth = serialNumberOfMonthInQuarter > 1;
  const isStartedThirdMonth = serialNumberOfMonthInQuarter > 2;
  const isSucceededFirstMonth = isStartedSecondMonth && quarter.amount_M1 >= monthThreshold;
  const isSucceededSecondMonth = isStartedThirdMonth && quarter.amount_M2 >= monthThreshold;
  const isSucceededThirdMonth = quarter.amount_M3 >= monthThreshold;
  const isFailedFirstMonth = isStartedSecondMonth && !isSucceededFirstMonth;
  const isFailedSecondMonth = isStartedThirdMonth && !isSucceededSecondMonth;
  const isSucceededCampaign = isSucceededFirstMonth && isSucceededSecondMonth && isSucceededThirdMonth;
  return {
    currentAchievementPoints: isSucceededCampaign ? Math.min(maxCap, pointsFor(spent, achievementRules)) : 0,
    isStartedSecondMonth,
    isStartedThirdMonth,
    isSucceededFirstMonth,
    isSucceededSecondMonth,
    isSucceededThirdMonth,
    isFailedFirstMonth,
    isFailedSecondMonth,
    isSucceededCampaign,
    isFailedCampaign: isFailedFirstMonth || isFailedSecondMonth,
  };
}
