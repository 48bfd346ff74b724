/**
 * English text shown around the digital member card while it is scanned.
 */
export const tovakDigitalCard = {
  switchMember: 'Switch Member',
  instruction: 'Hold steady for machine to scan your card',
  poweredBy: 'Powered By',
  tovakQor: 'Tovak Qor',
  memberSince: 'MEMBER SINCE',
};
