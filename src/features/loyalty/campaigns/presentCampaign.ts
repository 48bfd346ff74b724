import { imageAssets } from '@/design/images/imageAssets';
import type { Translate } from '../monthNames';
import { detailsOfCampaign } from './signUpDetails';

/** Returns the translated texts of a campaign. `terms` is HTML. Returns undefined if the app has no texts for this campaign. */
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
