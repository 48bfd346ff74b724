import { currentEnvConfig } from '@/configuration/environment';

/** Who runs the shop and how to reach them, as the texts of both languages spell it out. */
export const companyName = { en: 'Tovak Public Company Limited', th: 'บริษัท โทวัก จำกัด (มหาชน)' };
export const supportPhone = currentEnvConfig.SUPPORT_PHONE;
export const supportLine = currentEnvConfig.SUPPORT_LINE_APP_ID;
