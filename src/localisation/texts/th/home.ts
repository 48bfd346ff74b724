export const home = {
  label: {
    shipTo: 'จัดส่งไปที่',
    truemoney: 'ทรูมันนี่',
    payNow: 'จ่ายเลย',
    scanCard: 'สแกนบัตร',
    linkNow: 'เชื่อมต่อเลย',
    welcome: 'ยินดีต้อนรับ',
    loginRegister: 'เข้าสู่ระบบ/ลงทะเบียน',
    becomeMember: 'สมัครสมาชิกโทวัก',
  },
};
