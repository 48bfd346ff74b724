import { dateFormats } from '@/configuration/constants/dateFormats';
import { formatPriceWithoutDecimal } from '@/core/money';
import { formatIn } from '@/localisation/dates';
import { inLanguage } from '@/localisation/language';
import { LOCALE, type Locale } from '@/localisation/locale';
import { currentLanguage } from '@/localisation/translator';
import { getImageUrlWithProtocol } from '../getImageUrlWithProtocol';
import type { Translate } from '../monthNames';
import type { LuckyDraw } from '../types';

/**
 * Returns the texts and values of a lucky draw for display. Components must pass their language. Otherwise, React Compiler
 * would keep the texts of the first language.
 */
export function getLuckyDrawDetail(draw: Partial<LuckyDraw> = {}, language: Locale = currentLanguage()) {
  const isThai = language === LOCALE.TH;
  const day = (instant?: string) => formatIn(language, dateFormats.luckyDrawPeriodDate, instant || null);
  const [startDate, endDate] = [day(draw.startDate), day(draw.endDate)];
  return {
    id: draw.id,
    title: inLanguage(isThai, draw.campaignName, draw.campaignNameTh),
    subHeading: inLanguage(isThai, draw.subHeadingEn, draw.subHeadingTh),
    description: inLanguage(isThai, draw.descriptionEn, draw.descriptionTh),
    startDate,
    endDate,
    period: `${startDate} - ${endDate}`,
    announcementDate: day(draw.enableAnnouncementDate),
    bannerImage: getImageUrlWithProtocol(inLanguage(isThai, draw.campaignBannerEn, draw.campaignBannerTh)),
    thumbnailImage: getImageUrlWithProtocol(inLanguage(isThai, draw.campaignImageEn, draw.campaignImageTh)),
    points: draw.points,
    remainingTickets: draw.remainingTickets,
    isFullyRedeemed: !draw.remainingTickets,
  };
}

type Standing = {
  isOver?: boolean;
  isRedeemed: boolean;
  isLoggedIn: boolean;
  isMembershipActive: boolean;
  pointsRequired: number;
  totalPoints: number;
};

/** Returns the next step that the main button on a lucky draw's page offers. */
export function nextStepOf({
  isOver,
  isRedeemed,
  isLoggedIn,
  isMembershipActive,
  pointsRequired,
  totalPoints,
}: Standing) {
  if (isOver) return 'ended';
  if (isRedeemed) return 'fullyRedeemed';
  if (!isLoggedIn) return 'loginToJoin';
  if (!isMembershipActive) return 'activateMembership';
  return pointsRequired > totalPoints ? 'earnMore' : 'joinLuckyDrawCTA';
}

export function getLuckyDrawDetailCTATitle(standing: Standing, t: Translate) {
  const step = nextStepOf(standing);
  if (step === 'ended') return { title: t('loyalty.label.expired'), disabled: true, showTotalPoints: false };
  return {
    title: t(`loyalty.luckyDraw.${step}`, {
      count: standing.pointsRequired,
      points: formatPriceWithoutDecimal(standing.pointsRequired),
    }),
    ...(step === 'fullyRedeemed' && { disabled: true }),
    showTotalPoints: step === 'earnMore' || step === 'joinLuckyDrawCTA',
  };
}
