/**
 * General English text used across screens: load failures, retry and close actions, password
 * visibility and screen names. The `missingFile` keys are upper-case document codes rather than
 * ordinary label names, so they have to match the codes used for the lookup exactly.
 */
export const screens = {
  failed: 'This page could not be loaded. Please check your connection.',
  gone: 'This page is no longer available',
  moreFailed: 'The rest could not be loaded.',
  cardsFailed: 'Your member card could not be loaded.',
  noPhotos: 'Allow the app to add to your photos to save this picture.',
  retry: 'Try again',
  close: 'Close',
  less: 'Less',
  more: 'More',
  previous: 'Previous',
  showPassword: 'Show password',
  hidePassword: 'Hide password',
  names: {
    search: 'Search',
    scanner: 'Scan a barcode',
    thailand: 'Thailand',
  },
  partner: {
    refused: 'An error occurred',
    failed: 'An error occured',
  },
  missingFile: {
    ID_DOCUMENT: 'ID document is a required field',
    COMPANY_AFFI: 'Company affidavit is a required field',
    ALCOHOL_LICENSE: 'Alcohol license is a required field',
  },
};
