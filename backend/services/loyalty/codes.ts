/*
 * Activates reward codes and lists the packs that a card has received. An accepted code does two
 * things: it records its pack on the card, which blocks a second activation and feeds
 * `getRewards`, and it runs the code's own grant, such as booking points. A refused code changes
 * nothing and throws a `Refusal` built from the texts below.
 */
import { ownValue } from '../../../src/core/ownValue';
import { Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import type { Request, Service } from '../../core/types';
import { bangkokTime } from '../../data/loyalty/calendar';
import { inDays, type PackSlug, rewardPacks } from '../../data/loyalty/rewards';
import { unlockPromotion } from '../promotions/unlocked';
import { advertUrl } from './adverts';
import { KITCHEN_CARD } from './history';
import { bookPoints, WELCOME } from './ledger';
import { cardOf, requireCard } from './members';

/**
 * The keys are sent to the client as error codes, and they form the `Reason` type, so a refusal
 * can't name a reason without texts.
 */
const REASONS = {
  INVALID_CODE: {
    en: 'Incorrect code. Please check and try again.',
    th: 'โค้ดไม่ถูกต้อง กรุณาตรวจสอบแล้วลองอีกครั้ง',
  },
  DUPLICATE_ACTIVATION_ERROR: { en: 'You have already activated this reward.', th: 'คุณเปิดใช้รางวัลนี้ไปแล้ว' },
  CONFLICT_CODE_ERROR: { en: 'Another member has used this code.', th: 'สมาชิกท่านอื่นใช้โค้ดนี้ไปแล้ว' },
  INELIGIBLE_MOBILE_NUMBER: {
    en: 'This code is for another phone number.',
    th: 'โค้ดนี้ใช้กับเบอร์โทรศัพท์ของคุณไม่ได้',
  },
  INACTIVE_CAMPAIGN: { en: 'This campaign has ended.', th: 'แคมเปญนี้สิ้นสุดแล้ว' },
};
type Reason = keyof typeof REASONS;

/**
 * The slug marks a code as used, so two codes with the same slug would block each other.
 * WELCOME100 comes on top of the welcome entry that a ledger without sample data starts with: such
 * a card goes from 100 to 200 points.
 */
const GOOD_CODES: Record<string, { slug: PackSlug; grant(cardNumber: string): void }> = {
  WELCOME100: { slug: 'welcome', grant: (card) => bookPoints(card, WELCOME) },
  BONUS50: { slug: 'bonus', grant: (card) => unlockPromotion(card, 'code-bonus') },
};

/** Codes that are refused for a special reason. All other unknown codes are refused as invalid. */
const BAD_CODES: Record<string, Reason> = {
  TAKEN: 'CONFLICT_CODE_ERROR',
  OTHERPHONE: 'INELIGIBLE_MOBILE_NUMBER',
  ENDED: 'INACTIVE_CAMPAIGN',
};

const state = memory(() => ({ packs: new Map<string, PackSlug[]>([[KITCHEN_CARD, ['fresh', 'cafe']]]) }));

/**
 * Gives an empty list for a missing card number and for a card without packs.
 */
const packsOf = (cardNumber = '') => state.packs.get(cardNumber) ?? [];
const refusal = (code: Reason) => new Refusal(400, REASONS[code].en, { code, error: REASONS[code] });

/** Activates a code for a card. If the code is refused, throws a `Refusal` with the reason in English and Thai. */
export function activateCode(cardNumber: string, typed: string) {
  // Spaces around the code and its case don't matter, but the keys of both code tables must be in
  // capitals to be found.
  const code = typed.trim().toUpperCase();
  const good = ownValue(GOOD_CODES, code);
  if (!good) throw refusal(ownValue(BAD_CODES, code) ?? 'INVALID_CODE');
  // Has to come before the pack is stored and granted, or the same code could pay out again.
  if (packsOf(cardNumber).includes(good.slug)) throw refusal('DUPLICATE_ACTIVATION_ERROR');
  // Puts the newest pack first, the order in which `getRewards` lists them.
  state.packs.set(cardNumber, [good.slug, ...packsOf(cardNumber)]);
  good.grant(cardNumber);
  return { campaignSlug: good.slug, activationStatus: true };
}

const getRewards = (_: object, request: Request) =>
  packsOf(cardOf(request)).map((slug) => {
    // The end date is counted from the moment of the request, so it moves on by a day each day.
    // `toISOString` prints UTC, so the time passes through `bangkokTime` before the date is cut
    // off.
    const { name, channels, endsIn } = rewardPacks[slug];
    return {
      name: slug,
      nameEn: name.en,
      nameTh: name.th,
      cmsIdentifier: `loyalty-welcome-kit-${slug}`,
      cmsIdentifierTh: `loyalty-welcome-kit-${slug}`,
      campaignImageUrl: advertUrl(request, 'packs', slug, 'en'),
      campaignImageUrlTh: advertUrl(request, 'packs', slug, 'th'),
      channels,
      endDate: bangkokTime(inDays(endsIn)).toISOString().slice(0, 10),
    };
  });

export const codes: Service = {
  graphql: [
    {
      endpoints: ['campaign', 'marketplace'],
      schema: `
        type CodeActivation { campaignSlug: String!, activationStatus: Boolean! }
        type RewardPack {
          name: String!, nameEn: String!, nameTh: String!, cmsIdentifier: String!, cmsIdentifierTh: String!
          campaignImageUrl: String!, campaignImageUrlTh: String!, channels: [String!]!, endDate: String!
        }
        extend type Query { getRewards: [RewardPack!] }
        extend type Mutation { customerCodeActivationV2(code: String!): CodeActivation }
      `,
      resolvers: {
        getRewards,
        // Activation requires a card, while `getRewards` simply returns an empty list without one.
        customerCodeActivationV2: ({ code }: { code: string }, request) =>
          activateCode(requireCard(request), code),
      },
    },
  ],
};
