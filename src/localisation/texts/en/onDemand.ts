/**
 * English text for the express delivery entry point, including the notice for areas without it.
 */
export const onDemand = {
  label: {
    expressEntryTitleFirst: 'Deliver like flash! Order express now.',
    expressEntryTitleSecond: 'Get order faster, order via express',
    shopNow: 'Shop now',
    notExpressStoreMessage: 'Express delivery is not available in your zip code area at the moment.',
    instantDeliveryWithMaxKg: 'Instant delivery, Max 40 kg.',
  },
};
