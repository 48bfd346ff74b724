export const accountUpdate = {
  label: {
    titleEmail: 'เพิ่มอีเมลของคุณ',
    titlePhone: 'เพิ่มเบอร์โทรศัพท์ของคุณ',
    titleEmailSuccess: 'เพิ่มอีเมลแล้ว',
    titlePhoneSuccess: 'เพิ่มเบอร์โทรศัพท์แล้ว',
    yourPhoneNumber: 'เบอร์โทรศัพท์ของคุณ',
    enterPhoneNumber: 'กรอกเบอร์โทรศัพท์',
    yourEmail: 'อีเมลของคุณ',
    enterEmail: 'กรอกอีเมล',
  },
  message: {
    onlySupportThaiNumber: 'รองรับเฉพาะเบอร์โทรศัพท์ในประเทศไทย',
    descriptionEmailSuccess: 'คุณเข้าสู่ระบบด้วยอีเมลนี้ได้แล้ว',
    descriptionPhoneSuccess: 'คุณเข้าสู่ระบบด้วยเบอร์โทรศัพท์นี้ได้แล้ว',
    descriptionEmail: 'เราจะส่งใบเสร็จและสถานะคำสั่งซื้อไปที่อีเมลนี้',
    descriptionPhone: 'เราจะใช้เบอร์นี้ติดต่อเรื่องคำสั่งซื้อของคุณ',
  },
  button: {
    phoneNumber: 'เพิ่มเบอร์โทรศัพท์',
    email: 'เพิ่มอีเมล',
  },
};
