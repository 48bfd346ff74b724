/*
 * Shows a member the sales challenges they are invited to, and their progress in the ones they
 * joined. Both queries start from the same list, which joins the challenge data with wording in
 * the requested language. Each then takes out the parts it has to rename or nest and passes the
 * rest on unchanged. Sales are looked up by the member's card and the campaign code, and they
 * decide the current and the next tier.
 */
import type { Request, Service } from '../../core/types';
import { challenges, challengeTiers, challengeWording } from '../../data/loyalty/challenges';
import { spentOn, standingOf } from './enrolment';
import { cardOf } from './members';

type Asked = { locale?: string };

/**
 * Rounds to a whole number and adds separators: 12345.6 becomes "12,346". The English format is
 * used for both languages.
 */
const grouped = (amount: number) => Math.round(amount).toLocaleString('en');

/** The member's challenges: the joined ones if `areJoined` is true, the open invitations if it is false. */
function challengesOf({ locale }: Asked, request: Request, areJoined: boolean) {
  // Any locale except "th", including a missing one, gives English.
  const language = locale === 'th' ? 'th' : 'en';
  const { invitedTo, joined } = standingOf(cardOf(request));
  // An invitation is needed in both cases: a code that was joined but is not in `invitedTo`
  // appears in neither list. Spreading `challenges` into an array gives pairs of code and
  // challenge and leaves the shared data as it is.
  return [...challenges]
    .filter(([code]) => invitedTo.includes(code) && joined.includes(code) === areJoined)
    .map(([campaignCode, challenge]) => {
      // The wording is a function of the challenge. The icon names below always use the English
      // tier title, even for Thai, because the medal pictures are served under names like
      // "Gold-Tier.png".
      const words = challengeWording[language](challenge);
      return {
        ...challenge,
        campaignCode,
        words,
        iconURL: `${challenge.picture}-Logo.png`,
        rules: `<p><strong>${words.rulesTitle}</strong></p><ol>${words.rules.map((rule) => `<li>${rule}</li>`).join('')}</ol>`,
        tiers: challengeTiers.map((tier) => ({
          ...tier,
          title: tier.title[language],
          iconURL: `${tier.title.en}-Tier.png`,
        })),
      };
    });
}

/**
 * Lists the open invitations. `words` is spread after the challenge, so its texts win where both
 * have a field of the same name. The rules and the banner texts are also nested, because the
 * schema wants them inside `mechanic` and `registration`.
 */
const getCustomerRegistration = (asked: Asked, request: Request) =>
  challengesOf(asked, request, false).map(({ words, picture, colour, rules, ...challenge }) => ({
    ...challenge,
    ...words,
    rejoinText: words.cta,
    registration: {
      title: words.heading,
      desc: words.bannerDesc,
      bannerURL: `${picture}-Banner.png`,
      highlights: { title: words.news, info: words.highlights },
      tierIdx: 0,
      label: words.label,
    },
    theme: { colors: { pointsTextColor: colour } },
    mechanic: { title: words.rulesTitle, info: rules },
  }));

/**
 * Lists the joined challenges with the sales so far, the tier that was reached and what is missing
 * for the next one.
 */
const getCustomerCampaignDetails = (asked: Asked, request: Request) =>
  challengesOf(asked, request, true).map(({ words, colour, rules, tiers, ...challenge }) => {
    const sales = spentOn(cardOf(request), challenge.campaignCode);
    const current = tiers.findLast(({ salesTarget }) => salesTarget <= sales) ?? {
      code: 'NO_TIER',
      title: '',
      points: 0,
      salesTarget: 0,
    };
    // Suppose the targets are 1,000 and 5,000 and the sales are 3,000. The current tier is then
    // the first one, the next is the second, and `tierSpend` speaks of 2,000. At the highest tier,
    // `next` is undefined, which the schema allows.
    const next = tiers.find(({ salesTarget }) => salesTarget > sales);
    return {
      ...challenge,
      tiers,
      campaignTitle: words.title,
      date: new Date().toLocaleDateString(asked.locale === 'th' ? 'th' : 'en', {
        month: 'long',
        year: 'numeric',
      }),
      // The filled share of the line between the tiers' badges, in percent.
      progress: 100,
      current: { ...current, sales, earn: words.earn(current.title, grouped(current.points)) },
      next: next && {
        ...next,
        earn: words.earn(next.title, grouped(next.points)),
        tierSpend: words.spend(grouped(next.salesTarget - sales), next.title),
      },
      theme: { colors: { progressBarColor: colour } },
      tax: words.tax,
      mechanic: rules,
    };
  });

/**
 * `ChallengeTier` serves the plain list as well as `current` and `next`, so the fields that only
 * some of them have are optional.
 */
export const registrations: Service = {
  graphql: [
    {
      endpoints: ['campaign'],
      schema: `
        type ChallengeTier {
          code: String!, title: String!, iconURL: String, points: Int!, salesTarget: Float!
          sales: Float, earn: String, tierSpend: String
        }
        type ChallengeColors { pointsTextColor: String, progressBarColor: String }
        type ChallengeTheme { colors: ChallengeColors! }
        type ChallengeHighlights { title: String!, info: [String!]! }
        type ChallengeLabels { point: String!, sales: String!, points: String! }
        type ChallengeMechanic { title: String!, info: String! }
        type ChallengePitch {
          title: String!, desc: String!, bannerURL: String!, highlights: ChallengeHighlights!, tierIdx: Int!
          label: ChallengeLabels!
        }
        type CustomerRegistration {
          campaignCode: String!, title: String!, cardDesc: String!, bannerDesc: String!, iconURL: String!
          rejoinText: String!, cta: String!, registration: ChallengePitch!, theme: ChallengeTheme!
          tiers: [ChallengeTier!]!, mechanic: ChallengeMechanic!
        }
        type CustomerCampaignDetails {
          campaignCode: String!, campaignTitle: String!, iconURL: String!, tiers: [ChallengeTier!]!, date: String!
          progress: Float!, current: ChallengeTier!, next: ChallengeTier, theme: ChallengeTheme!, tax: String!
          mechanic: String!
        }
        extend type Query {
          getCustomerRegistration(locale: String!): [CustomerRegistration!]
          getCustomerCampaignDetails(locale: String): [CustomerCampaignDetails!]
        }
      `,
      resolvers: { getCustomerRegistration, getCustomerCampaignDetails },
    },
  ],
};
