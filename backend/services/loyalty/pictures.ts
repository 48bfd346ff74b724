import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { Route, Service } from '../../core/types';
import type { Campaign } from '../../data/content/campaigns';
import { drawBanner } from '../../pictures/banners';
import { pictureRoute } from '../pictures';

const fileOf = (file: string) => readFileSync(path.join(__dirname, '../../..', file));

/** The sample's uploads that look like a picture of the app are that picture. */
export const packagedUpload = (name: string, picture: string): Route => ({
  method: 'GET',
  path: `/uploads/${name}`,
  answer: () => ({
    status: 200,
    headers: { 'content-type': 'image/png', 'cache-control': 'max-age=3600' },
    body: fileOf(`src/core/assets/img/${picture}.png`),
  }),
});

const eCodeOffer: Campaign = {
  headline: { en: 'Got an e-code?', th: 'มีอีโค้ดอยู่ไหม' },
  line: { en: 'Turn it into bonus Qor points', th: 'แลกรับคอร์พอยท์พิเศษได้เลย' },
  colour: '#9D2538',
  shown: ['Jasmine Rice', 'Palm Oil', 'Fish Sauce'],
  leadsTo: { page: 'e-code-offer' },
};

export const loyaltyPictures: Service = {
  routes: [
    packagedUpload('Pelvar-Logo.png', 'pelvarLogoNew'),
    packagedUpload('Pelvar-Banner.png', 'loyaltyPelvarSignUpBannerV2'),
    packagedUpload('Ostelo-Club-Logo.png', 'osteloLogoNew'),
    packagedUpload('Ostelo-Club-Banner.png', 'loyaltyOsteloSignUpBanner'),
    packagedUpload('tovak_qor_points.png', 'loyaltyDashboardGirl'),
    ...['Bronze', 'Silver', 'Gold', 'Platinum'].map((tier) =>
      pictureRoute(`/uploads/${tier}-Tier.png`, () =>
        fileOf(`art/icons/tiers/${tier.toLowerCase()}.svg`).toString(),
      ),
    ),
    pictureRoute('/uploads/e_Code_Offer_EN_1deca384f2.png', () => drawBanner(eCodeOffer, 'strip', 'en')),
    pictureRoute('/uploads/e_Code_Offer_TH_3c54e58180.png', () => drawBanner(eCodeOffer, 'strip', 'th')),
  ],
};
