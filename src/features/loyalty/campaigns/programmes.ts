/** The pictures and texts that invite members to the Pelvar and Ostelo campaigns, in display order. */
export const PROGRAMMES = {
  PELVAR_MONTHLY_2024: {
    logo: 'pelvarLogoNew',
    banner: 'loyaltyPelvarSignUpBannerV2',
    description: 'loyalty.signUpCampaign.pelvarSmallBannerDescV3',
    heading: 'loyalty.pelvarBannerV2.bannerHeading',
    body: 'loyalty.pelvarBannerV2.bannerBody',
    button: 'loyalty.pelvarBannerV2.rejoinProgramButton',
  },
  OSTELO_CLUB_MONTHLY_2024: {
    logo: 'osteloLogoNew',
    banner: 'loyaltyOsteloSignUpBanner',
    description: 'loyalty.signUpCampaign.osteloSmallBannerDesc',
    heading: 'loyalty.osteloBanner.bannerHeading',
    body: 'loyalty.osteloBanner.bannerBody',
    button: 'loyalty.osteloBanner.rejoinProgramButton',
  },
} as const;

export type ProgrammeName = keyof typeof PROGRAMMES;
