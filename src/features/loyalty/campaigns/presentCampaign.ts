import { imageAssets } from '@/design/images/imageAssets';
import type { Translate } from '../monthNames';
import { detailsOfCampaign } from './signUpDetails';

/** Texts that are ready to show; `terms` is HTML. Nothing for a campaign of which the app knows nothing to say. */
export function presentCampaign(campaignName: string | undefined, t: Translate) {
  const details = detailsOfCampaign(campaignName);
  if (!details) return undefined;
  const { tiers, headerText, carousel } = details;
  return {
    campaignName,
    logo: imageAssets[details.logo],
    title: t(details.title),
    description: t(details.description),
    tiers,
    terms: t(details.terms),
    headerText: headerText && t(headerText),
    carouselHeader: carousel && t(carousel.header),
  };
}

export type CampaignPresentation = NonNullable<ReturnType<typeof presentCampaign>>;
