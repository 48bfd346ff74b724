import { PRODUCT_ID_PREFIX, VARIANT_ID_PREFIX } from '../configuration/constants/values';

const without = (prefix: string) => (id?: string | null) => id?.split(prefix).at(-1) ?? '';

export const getProductIdWithoutPrefix = without(PRODUCT_ID_PREFIX);
export const getVariantIdWithoutPrefix = without(VARIANT_ID_PREFIX);
