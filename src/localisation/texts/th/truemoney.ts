export const truemoney = {
  title: {
    truemoney: 'ทรูมันนี่',
    linkTruemoney: 'เชื่อมต่อบัญชีทรูมันนี่ของคุณ',
    linkDescription: 'กรอกเบอร์โทรศัพท์และเลขบัตรประชาชนที่ลงทะเบียนไว้กับทรูมันนี่',
  },
  label: {
    phoneNumber: 'เบอร์โทรศัพท์*',
    mobile: 'เบอร์โทรศัพท์มือถือ*',
    mobileNumber: 'เบอร์มือถือ*',
    thaiId: 'เลขบัตรประชาชน*',
  },
};
