export const isSafeLink = (address: string) => /^(https?:\/\/|mailto:|tel:)/i.test(address);
