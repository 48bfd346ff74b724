export const fileSizeLimit = 5 * 1024 * 1024;
export const PDF_TYPE = 'application/pdf';

/** The reasons why an upload failed. The first two texts are messages from the file service. */
export const UploadError = {
  ERROR_TYPE: 'File type not supported',
  ERROR_SIZE: 'File size exceeded',
  ERROR_OTHER: 'Something went wrong with server',
} as const;

/** The errors that the form reports for missing files. */
export const MissingFile = {
  ID_DOCUMENT: 'no identity document',
  COMPANY_AFFI: 'no company affidavit',
  ALCOHOL_LICENSE: 'no alcohol licence',
} as const;

export const LICENSE_NUMBER_LENGTH = 14;
export const DATE_FORMAT_LENGTH = 10;

export const INITIAL_VALUES_TMID_FORM_PART_2 = { licenseNumber: '', expirationDate: '' };
export type LicenceValues = typeof INITIAL_VALUES_TMID_FORM_PART_2;
