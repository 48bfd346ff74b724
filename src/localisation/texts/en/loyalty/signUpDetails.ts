/*
 * Supplies the English sign-up copy for three monthly rewards programmes, together with small tier
 * records for their cards. Sentences and tier builders are defined once as constants, then
 * assembled into one exported object with a branch per programme. Everything is computed when the
 * module loads, so `${...}` parts are already fixed text, while `{{from}}` and `{{to}}` stay in
 * the strings for the reader of the text to fill. The rule lists contain HTML such as `<br />` and
 * `<strong>`, so they need a renderer that understands markup.
 */
import { orderedList } from '../../orderedList';
import { conditions } from './conditions';

/**
 * Takes the product scope first and the tier name second, so one scope can be fixed and reused.
 * `allProductsTier('Silver')` gives name 'Silver', salesType 'Monthly' and productType 'All Tovak
 * products'. Every call returns a new object.
 */
const tierCard = (productType: string) => (name: string) => ({ name, salesType: 'Monthly', productType });
const allProductsTier = tierCard('All Tovak products');
const freshTier = tierCard('Tovak fresh products*');

const monthlyDescription =
  'Spend every month on selected campaign items to increase your tiers and get more Tovak Qor points';
const newDesign = 'New fresh and exciting design to easily follow your monthly spending progress';
const readAndAcceptTermsOfUse = 'I have read and accept the Terms and Conditions';
/**
 * Both programmes that use this point to the same object, so changing a property at run time would
 * show up in both progress bars.
 */
const sampleProgress = { month: 'January', year: '2024', prefixText: 'purchase' };

/**
 * Opens the Pelvar and Pelvar+ rule lists. The Ostelo list has its own first rule, because that
 * programme counts fresh food alone.
 */
const countedPurchases =
  'All Tovak products count towards your monthly total, except liquor, tobacco, baby and children food, drugs and goods from other sellers.';
/**
 * Ends as a full sentence because all four rule lists append their own example to it. Those
 * examples depend on the day given here: January spending is paid on 5 February, so a new payout
 * day means editing each example as well.
 */
const payout = 'Points are paid on the 5th of the next month, by the tier you hold at the end of the month.';
const validity = 'Points stay valid for two calendar years from the day you receive them.';
const monthlyReset = 'Your spending and your tier reset at the start of every month.';

/**
 * Adds a line break to the end of each item before numbering, so `spacedList('a', 'b')` calls
 * `orderedList('a<br />', 'b<br />')`. Lists that call `orderedList` directly go without this
 * extra spacing.
 */
const spacedList = (...items: string[]) => orderedList(...items.map((item) => `${item}<br />`));

/**
 * Kept apart from the export so that a bold heading can be put in front of the finished list. The
 * example follows from the Silver rate it quotes: 1.2% of 40,000 is 480 points.
 */
const osteloTerms = spacedList(
  'Purchases of participating Tovak fresh food earn extra points once your monthly total reaches a tier.',
  `${payout} For example, spend 40,000 ฿ in January (Silver, 1.2%) and get 480 points on 5 February.`,
  validity,
  monthlyReset,
);

/**
 * In both `privacySetting` objects the acceptance text comes after the spread, so it wins over a
 * key of the same name in `conditions`. The Pelvar+ figures have to agree with each other: 200,000
 * ฿ gives 1,500 + 0.5% of 200,000 = 1,500 + 1,000 = 2,500 points, and the 11,500 points in the
 * description match the stated ceiling of 1,000,000 ฿.
 */
export const signUpDetails = {
  pelvarSignUpDetails: {
    title: 'Get started with Pelvar monthly rewards challenge',
    description: monthlyDescription,
    whatsNew: {
      title: 'What’s new in Pelvar?',
      bodyOne: 'Number of tiers increase 3 → 5 tiers\n(Bronze, Silver, Gold, Platinum, Diamond)',
      bodyTwo: 'Maximum points that you can earn each month 750 → 1,500 at the Diamond tier',
      bodyThree: 'Campaign is eligible for ALL Tovak products. No brand restrictions!',
      bodyFour: newDesign,
    },
    tiers: {
      bronze: allProductsTier('Bronze'),
      silver: allProductsTier('Silver'),
      gold: allProductsTier('Gold'),
      platinum: allProductsTier('Platinum'),
      diamond: allProductsTier('Diamond'),
      pelvarPlus: allProductsTier('Pelvar+'),
    },
    challengeRules: orderedList(
      countedPurchases,
      `${payout}<br /><strong>Example: reach Silver in January and get 300 points on 5 February.</strong>`,
      validity,
      monthlyReset,
    ),
    terms: spacedList(
      countedPurchases,
      `${payout} For example, reach Silver in January and get 300 points on 5 February.`,
      validity,
      monthlyReset,
    ),
    privacySetting: { ...conditions.pelvar, readAndAcceptTermsOfUse },
    privacySettingTableHeader: {
      header1: 'Spend per month',
      header2: 'Points before tax',
      header3: '3% tax on their value (baht)',
      header4: 'Points after tax',
    },
    privacySettingTableRow: { range: '{{from}} - {{to}} baht', open: '{{from}} baht and above' },
    progressBar: sampleProgress,
  },
  osteloSignUpDetails: {
    title: 'Get started with Ostelo Club monthly rewards challenge',
    description: monthlyDescription,
    whatsNew: {
      title: 'Rusmel becomes Ostelo Club',
      bodyOne: 'Number of tiers increase 3 → 4 tiers\n(Bronze, Silver, Gold, Platinum)',
      bodyTwo: 'Maximum points that you can earn each month 960 → 1,600 at the Ostelo Platinum tier',
      bodyThree: 'Campaign is eligible for Tovak fresh food products only',
      bodyFour: newDesign,
    },
    tiers: {
      bronze: freshTier('Bronze'),
      silver: freshTier('Silver'),
      gold: freshTier('Gold'),
      platinum: freshTier('Platinum'),
      diamond: freshTier('Diamond'),
    },
    terms: `<strong>How monthly challenges work</strong>${osteloTerms}`,
    privacySetting: { ...conditions.ostelo, readAndAcceptTermsOfUse },
    progressBar: sampleProgress,
  },
  pelvarPlusSignUpDetails: {
    name: 'Pelvar+',
    title: 'You are an eligible Pelvar+ member',
    description: 'Get up to 11,500 Qor points each month!',
    carouselHeader: 'Pelvar+ Tiers',
    tiers: {
      greyDiamond: allProductsTier('Grey Diamond'),
      blueDiamond: allProductsTier('Blue Diamond'),
      pinkDiamond: allProductsTier('Pink Diamond'),
    },
    terms: orderedList(
      countedPurchases,
      'Spend 100,000 ฿ or more in a month to enter the Pelvar+ tiers.',
      `${payout}<br /><strong>Example: 200,000 ฿ in January is Blue Diamond</br>1,500 points + 0.5% of 200,000 ฿</br>= 2,500 points, paid on 5 February</strong>`,
      'Up to 1,000,000 ฿ counts each month, which earns 11,500 points.',
      validity,
      monthlyReset,
    ),
  },
};
