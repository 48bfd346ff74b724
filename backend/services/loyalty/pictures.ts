/*
 * Answers requests under `/uploads` with three kinds of pictures: PNG files read from the app's
 * own assets, medals drawn from a table of colours, and one e-code campaign drawn as a banner in
 * two languages. A medal is built from layers of SVG shapes in tints of a single colour. The
 * service at the end ties each kind to its path.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { Route, Service } from '../../core/types';
import type { Campaign } from '../../data/content/campaigns';
import { drawBanner } from '../../pictures/banners';
import { ball, flat, oval, svg, tint } from '../../pictures/paint';
import { pictureRoute } from '../pictures';

const PACKAGED = path.join(__dirname, '../../../src/core/assets/img');

/** Serves one of the app's own pictures under `/uploads`, as if an editor had uploaded it. */
export const packagedUpload = (name: string, picture: string): Route => ({
  method: 'GET',
  path: `/uploads/${name}`,
  // The file is read for each request, so a wrong picture name fails when the picture is requested
  // and not when the route is made.
  answer: () => ({
    status: 200,
    headers: { 'content-type': 'image/png', 'cache-control': 'max-age=3600' },
    body: readFileSync(path.join(PACKAGED, `${picture}.png`)),
  }),
});

/**
 * Each key becomes part of a path, such as `/uploads/Gold-Tier.png`. The challenges build their
 * tier icons from the English tier titles, so these keys must match those titles.
 */
const METALS = { Bronze: '#C07A45', Silver: '#93A3C4', Gold: '#F5B51B', Platinum: '#7A5CD6' };

/**
 * Draws a polygon around the middle of a medal. With two distances, every second corner is closer to the middle, so the polygon
 * is a star.
 */
const outline = (corners: number, ...distances: number[]) =>
  `M${Array.from({ length: corners }, (_, corner) => {
    const angle = (2 * Math.PI * corner) / corners;
    const distance = distances[corner % distances.length] ?? 0;
    return `${(50 + distance * Math.sin(angle)).toFixed(1)} ${(50 - distance * Math.cos(angle)).toFixed(1)}`;
  }).join('L')}z`;

/**
 * The layers are painted from the back to the front: a hexagon, an oval and a star. The star's ten
 * corners alternate between 24 and 11 from the middle, which gives five points with the first one
 * at the top.
 */
const medal = (colour: string) =>
  svg(
    100,
    100,
    ball(outline(6, 50), tint(colour, 0.25)) +
      flat(oval(50, 50, 32), tint(colour, -0.2)) +
      flat(outline(10, 24, 11), tint(colour, 0.85)),
  );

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
    ...Object.entries(METALS).map(([tier, colour]) =>
      pictureRoute(`/uploads/${tier}-Tier.png`, () => medal(colour)),
    ),
    pictureRoute('/uploads/e_Code_Offer_EN_1deca384f2.png', () => drawBanner(eCodeOffer, 'strip', 'en')),
    pictureRoute('/uploads/e_Code_Offer_TH_3c54e58180.png', () => drawBanner(eCodeOffer, 'strip', 'th')),
  ],
};
