export const kycRegister = {
  title: 'สร้างบัญชีของคุณ',
  labels: {
    firstName: 'ชื่อ (ไม่ต้องใส่คำนำหน้า)',
    lastName: 'นามสกุล',
    mobile: 'มือถือ',
    mobileNumber: 'เบอร์มือถือ',
    referralCode: 'รหัสผู้แนะนำ (ไม่บังคับ)',
    selectBusiness: 'ฉันซื้อสินค้าในนาม',
    businessType: 'ประเภทธุรกิจ',
    example: 'ตัวอย่าง: {{number}}',
  },
  button: {
    createAccount: 'สร้างบัญชี',
  },
  businessTypes: {
    individual: 'บุคคลทั่วไป',
    business: 'ธุรกิจ',
  },
};
