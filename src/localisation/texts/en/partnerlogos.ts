/**
 * English heading for the shop-by-brand section.
 */
export const partnerlogos = {
  label: {
    partnerlogos: 'Shop by brands',
  },
};
