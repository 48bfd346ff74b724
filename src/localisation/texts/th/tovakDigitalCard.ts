export const tovakDigitalCard = {
  switchMember: 'สลับบัตรสมาชิก',
  instruction: 'ถือหน้าจอให้นิ่งเพื่อสแกนบัตร',
  poweredBy: 'ให้บริการโดย',
  tovakQor: 'Tovak Qor',
  memberSince: 'เป็นสมาชิกตั้งแต่',
};
