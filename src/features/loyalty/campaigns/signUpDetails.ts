/*
 * Holds the fixed contents of three monthly campaigns: tiers, rewards, translation keys, colours
 * and sample figures. Small helpers build the repeated parts from a translation prefix, and the
 * three campaign objects combine them when the module loads, so the helpers must stay above those
 * objects. Callers get a campaign through `detailsOfCampaign` or `signUpInfoOf`. Amounts and
 * points are mostly display texts, so nothing here calculates a reward, and related figures must
 * be changed together by hand.
 */
import { ownValue } from '@/core/ownValue';
import type { ImageKey } from '@/design/images/imageAssets';
import { colors, type loyaltyColors } from '@/design/tokens/colors';
import type { TextKey } from '@/localisation/textKey';
import { AchievementCampaingsNames, CampaignTiersRewardType } from '../loyaltyEnums';

/**
 * One line of a tier table. `name`, `salesType` and `productTypes` are translation keys, while the
 * amounts and points are texts that are already formatted.
 */
export type TierRow = {
  /** A key of `TIER_ICON_MAP`. */
  icon: string;
  name: TextKey;
  salesType: TextKey;
  productTypes: TextKey;
  /** The lower and the upper limit of the spending, or one text such as "100,000+" if there is no upper limit. */
  sales: string[];
  currency: string;
  borderColor: string;
  rewardType: CampaignTiersRewardType;
  /**
   * A single text is a fixed reward or an estimate. A pair gives the points at the lower and at
   * the upper limit of `sales`.
   */
  points: string | [string, string];
  /**
   * The number without a percent sign, for example "1.2".
   */
  pointsPercentage?: string;
  /** Fixed points in addition to the percentage. */
  earnedPoints?: string;
};

type TermsPart = { header: TextKey; content: TextKey };

export type CampaignDetails = {
  campaignName: string;
  logo: ImageKey;
  title: TextKey;
  headerText?: TextKey;
  description: TextKey;
  theme: { colors: { bg_color: string } };
  carousel?: { header: TextKey };
  /**
   * In `pelvarPlus` this is 1500, the same figure as the `earnedPoints` of each of its tiers, so
   * change both together.
   */
  initialPoints?: number;
  tiers: TierRow[];
  /**
   * The top tier, displayed after `tiers`. Members who may join the next campaign see `LEVEL_1`, and all others see `REGULAR`.
   */
  additionalTiers?: { REGULAR: TierRow[]; LEVEL_1: TierRow[] };
  terms: TextKey;
  challengeRules?: TextKey;
};

/** A campaign that a member can join in the app. */
export type SignUpInfo = CampaignDetails & {
  features: { title: TextKey; data: { text: TextKey }[] };
  /** The example month is displayed after this number of `features`. */
  progressImageIndex: number;
  /**
   * Derived from `sampleMonth`, so a field added there appears in this type too.
   */
  staticProgressBar: ReturnType<typeof sampleMonth>;
  privacySetting: {
    part1: TermsPart;
    part2: TermsPart;
    /**
     * Has no header of its own. Only `pelvar` sets it.
     */
    part3?: Pick<TermsPart, 'content'>;
    readAndAcceptTermsOfUse: TextKey;
  };
  termsTableDataArray?: ReturnType<typeof taxRow>[];
};

/**
 * The prefixes that the helpers below accept. `pelvarPlus` is not among them, because it is a
 * plain `CampaignDetails` without the sign-up parts.
 */
type Section = 'loyalty.pelvarSignUpDetails' | 'loyalty.osteloSignUpDetails';
/**
 * Finds the prefixes of all keys that end in ".salesType". For example,
 * "loyalty.pelvarSignUpDetails.tiers.bronze.salesType" gives
 * "loyalty.pelvarSignUpDetails.tiers.bronze". A misspelt tier in a call of `row` is then a type
 * error.
 */
type TierKeys<Key> = Key extends `${infer Tier}.salesType` ? Tier : never;

const { POINTS, PERCENTAGE, POINTS_AND_PERCENTAGE, CUSTOM } = CampaignTiersRewardType;

/**
 * Builds the part that all tiers share, without `rewardType` and `points`, which the campaigns
 * add. `as const` keeps the built keys as literal types, since a plain `string` would not fit
 * `TextKey`. Fields written after the spread of this result override it, as `borderColor` does in
 * `ostelo`.
 */
const row = (icon: string, keys: TierKeys<TextKey>, sales: string[]) =>
  ({
    icon,
    name: `${keys}.name`,
    salesType: `${keys}.salesType`,
    productTypes: `${keys}.productType`,
    sales,
    currency: '฿',
    borderColor: colors.tds_global_color_grey_30,
  }) as const;

/**
 * An invented month for illustration: sales of 21,000 lie in the bronze tier (20,000 to 39,999),
 * and the target of 40,000 is where silver starts. Both sign-up campaigns use these figures, so
 * they must fit the limits of both. `color` is the name of a loyalty colour, not a colour value.
 */
const sampleMonth = (section: Section, color: keyof typeof loyaltyColors) =>
  ({
    month: `${section}.progressBar.month`,
    year: `${section}.progressBar.year`,
    prefixText: `${section}.progressBar.prefixText`,
    currentSales: 21_000,
    totalSales: 40_000,
    progress: 50,
    colors: color,
    progressIcon: 'TierBronze',
    targetIcon: 'TierSilver',
  }) as const;

const commonTexts = (section: Section) =>
  ({ title: `${section}.title`, description: `${section}.description`, terms: `${section}.terms` }) as const;

/**
 * The order of `bodies` is the order of the features. 'One' becomes the key `whatsNew.bodyOne` of
 * the section, so each campaign lists just the bodies that it has texts for.
 */
const features = (
  section: Section,
  bodies: ('One' | 'Two' | 'Three' | 'Four')[],
): SignUpInfo['features'] => ({
  title: `${section}.whatsNew.title`,
  data: bodies.map((body) => ({ text: `${section}.whatsNew.body${body}` })),
});

/**
 * Covers the two parts that both campaigns have. `pelvar` adds its `part3` itself.
 */
const privacySetting = (section: Section): SignUpInfo['privacySetting'] => ({
  part1: {
    header: `${section}.privacySetting.part1.header`,
    content: `${section}.privacySetting.part1.content`,
  },
  part2: {
    header: `${section}.privacySetting.part2.header`,
    content: `${section}.privacySetting.part2.content`,
  },
  readAndAcceptTermsOfUse: `${section}.privacySetting.readAndAcceptTermsOfUse`,
});

/**
 * Nothing is computed here. The rows in use withhold 3% of the points: 300 points give 9 withheld
 * and 291 received. The first two columns repeat the tiers of `pelvar`, so a change to a tier
 * needs a change here as well.
 */
const taxRow = (
  /** The lower and the upper limit in baht. The highest row has no upper limit. */
  cummulativePurchase: [from: string, to?: string],
  tovakQorPoints: string,
  withholdingTax: string,
  pointsCustomerWillReceive: string,
) => ({
  cummulativePurchase,
  tovakQorPoints,
  withholdingTax,
  pointsCustomerWillReceive,
});

const PELVAR = 'loyalty.pelvarSignUpDetails';
const OSTELO = 'loyalty.osteloSignUpDetails';
const PLUS = 'loyalty.pelvarPlusSignUpDetails';

/**
 * The top tier is kept out of `tiers` because it has two variants. In `LEVEL_1`, "~ 11,500" is
 * 1,500 fixed points plus 1.0% of 1,000,000, the same as the upper end of the pink diamond tier in
 * `pelvarPlus`. `progressImageIndex` is 4, so the example month follows the last of the four
 * features.
 */
const pelvar: SignUpInfo = {
  campaignName: AchievementCampaingsNames.PELVAR_MONTHLY_2024,
  logo: 'pelvarLogoNew',
  ...commonTexts(PELVAR),
  theme: { colors: { bg_color: colors.fg_pelvar } },
  features: features(PELVAR, ['One', 'Two', 'Three', 'Four']),
  tiers: [
    { ...row('TierBronze', `${PELVAR}.tiers.bronze`, ['20,000', '39,999']), points: '100' },
    { ...row('TierSilver', `${PELVAR}.tiers.silver`, ['40,000', '59,999']), points: '300' },
    { ...row('TierGold', `${PELVAR}.tiers.gold`, ['60,000', '79,999']), points: '600' },
    { ...row('TierPlatinum', `${PELVAR}.tiers.platinum`, ['80,000', '99,999']), points: '1000' },
  ].map((tier) => ({ ...tier, rewardType: POINTS })),
  additionalTiers: {
    REGULAR: [
      { ...row('TierDiamond', `${PELVAR}.tiers.diamond`, ['100,000+']), rewardType: POINTS, points: '1500' },
    ],
    LEVEL_1: [
      {
        ...row('TierPelvarPlus', `${PELVAR}.tiers.pelvarPlus`, ['100,000+']),
        rewardType: CUSTOM,
        pointsPercentage: '1.0',
        earnedPoints: '1500',
        points: '~ 11,500',
      },
    ],
  },
  progressImageIndex: 4,
  challengeRules: `${PELVAR}.challengeRules`,
  staticProgressBar: sampleMonth(PELVAR, 'fg_pelvar'),
  privacySetting: { ...privacySetting(PELVAR), part3: { content: `${PELVAR}.privacySetting.part3.content` } },
  termsTableDataArray: [
    taxRow(['20,000', '39,999'], '100', '3', '97'),
    taxRow(['40,000', '59,999'], '300', '9', '291'),
    taxRow(['60,000', '79,999'], '600', '18', '582'),
    taxRow(['80,000', '99,999'], '1,000', '30', '970'),
    taxRow(['100,000'], '1,500', '45', '1,455'),
  ],
};

/**
 * The cast is needed because TypeScript would infer `string[]`, which doesn't fit the pair in
 * `TierRow`.
 */
const percent = (pointsPercentage: string, low: string, high: string) => ({
  pointsPercentage,
  points: [low, high] as [string, string],
});

/**
 * The pairs of points are the percentage of each sales limit, rounded: in silver, 1.2% of 40,000
 * is 480, and 1.2% of 59,999 is about 720. `rewardType` is the same for all tiers, so the final
 * `map` adds it.
 */
const ostelo: SignUpInfo = {
  campaignName: AchievementCampaingsNames.OSTELO_CLUB_MONTHLY_2024,
  logo: 'osteloLogoNew',
  ...commonTexts(OSTELO),
  theme: { colors: { bg_color: colors.fg_ostelo_club } },
  features: features(OSTELO, ['One', 'Two', 'Three']),
  tiers: [
    {
      ...row('TierBronze', `${OSTELO}.tiers.bronze`, ['20,000', '39,999']),
      ...percent('1', '200', '400'),
      borderColor: '#B67A39',
    },
    {
      ...row('TierSilver', `${OSTELO}.tiers.silver`, ['40,000', '59,999']),
      ...percent('1.2', '480', '720'),
      borderColor: '#A5A4A1',
    },
    {
      ...row('TierGold', `${OSTELO}.tiers.gold`, ['60,000', '79,999']),
      ...percent('1.4', '840', '1120'),
      borderColor: '#FAA907',
    },
    {
      ...row('TierPlatinum', `${OSTELO}.tiers.platinum`, ['80,000', '100,000']),
      ...percent('1.6', '1280', '1600'),
      borderColor: colors.fg_badge_platinum,
    },
  ].map((tier) => ({ ...tier, rewardType: PERCENTAGE })),
  progressImageIndex: 3,
  staticProgressBar: sampleMonth(OSTELO, 'fg_ostelo_club'),
  privacySetting: privacySetting(OSTELO),
};

/**
 * Each pair of points includes the 1,500 fixed points. In the grey diamond tier, 0.25% of 100,000
 * is 250, which makes 1,750, and 0.25% of 199,999 is about 500, which makes 2,000.
 */
const pelvarPlus: CampaignDetails = {
  campaignName: AchievementCampaingsNames.PELVAR_PLUS_MONTHLY_2024,
  logo: 'pelvarPlusLogo',
  title: `${PLUS}.title`,
  headerText: 'loyalty.challenges.pelvarPlus',
  description: `${PLUS}.description`,
  theme: { colors: { bg_color: colors.bg_pelvar_plus } },
  carousel: { header: `${PLUS}.carouselHeader` },
  initialPoints: 1500,
  tiers: [
    {
      ...row('TierGreyDiamond', `${PLUS}.tiers.greyDiamond`, ['100,000', '199,999']),
      ...percent('0.25', '1750', '2000'),
    },
    {
      ...row('TierBlueDiamond', `${PLUS}.tiers.blueDiamond`, ['200,000', '499,999']),
      ...percent('0.5', '2500', '4000'),
    },
    {
      ...row('TierPinkDiamond', `${PLUS}.tiers.pinkDiamond`, ['500,000', '1,000,000']),
      ...percent('1.0', '6500', '11500'),
    },
  ].map((tier) => ({ ...tier, rewardType: POINTS_AND_PERCENTAGE, earnedPoints: '1500' })),
  terms: `${PLUS}.terms`,
  challengeRules: `${PLUS}.terms`,
};

/** The rules of the monthly campaigns, as the app displays them. The member's own spending comes from the service. */
export const campaignSignUpDetails = {
  PELVAR_MONTHLY_2024: pelvar,
  OSTELO_CLUB_MONTHLY_2024: ostelo,
  PELVAR_PLUS_MONTHLY_2024: pelvarPlus,
};

/**
 * Accepts a missing name, so callers must handle `undefined`. `signUpInfoOf`, in contrast, falls
 * back to `pelvar` for a name it doesn't know.
 */
export const detailsOfCampaign = (campaignName?: string): CampaignDetails | undefined =>
  ownValue(campaignSignUpDetails, campaignName);

/**
 * Returns the texts for the sign-up to a campaign. `OSTELO_CLUB_MONTHLY_2024` has its own terms, and all others use Pelvar's.
 */
export const signUpInfoOf = (campaignName: string) =>
  campaignName === ostelo.campaignName ? ostelo : pelvar;
