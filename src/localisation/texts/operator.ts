import { currentEnvConfig } from '@/configuration/environment';

/** The company's name and contact details, as they appear in the texts of both languages. */
export const companyName = { en: 'Tovak Public Company Limited', th: 'บริษัท โทวัก จำกัด (มหาชน)' };
export const supportPhone = currentEnvConfig.SUPPORT_PHONE;
export const supportLine = currentEnvConfig.SUPPORT_LINE_APP_ID;
