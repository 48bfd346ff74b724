const tapToLinkAgain = {
  title: 'เกิดข้อผิดพลาดเล็กน้อย',
  message: 'โปรดแตะที่ปุ่มทรูมันนี่ เพื่อเชื่อมต่อบัญชีทรูมันนี่กับบัญชีโทวัก คอร์ ของคุณอีกครั้ง',
};

export const tmnSdkError = {
  SDK0000: tapToLinkAgain,
  SDK0001: tapToLinkAgain,
  SDK0002: tapToLinkAgain,
  SDK0003: tapToLinkAgain,
  SDK0004: tapToLinkAgain,
  SDK0005: tapToLinkAgain,
  SDK00051: tapToLinkAgain,
  SDK0400: tapToLinkAgain,
  SDK0401: tapToLinkAgain,
  SDK0404: {
    title: 'โปรดอัปเดตโทวัก คอร์ แอป ให้เป็นเวอร์ชันล่าสุด',
    message: 'จากนั้นลองเชื่อมต่อกับบัญชีทรูมันนี่อีกครั้ง',
  },
  SDK1000: tapToLinkAgain,
  C2BG4001: tapToLinkAgain,
};
