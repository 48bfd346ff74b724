export const signUp = {
  label: {
    enterDetails: 'กรอกข้อมูลของคุณ',
    fullName: 'ชื่อ-นามสกุล',
    yourFullName: 'ชื่อ-นามสกุลของคุณ',
    yourPhoneNumber: 'เบอร์โทรศัพท์ของคุณ',
    enterPhoneNumber: 'กรอกเบอร์โทรศัพท์',
  },
  message: {
    phoneNumberExistModalTitle: 'เบอร์โทรศัพท์นี้ลงทะเบียนแล้ว',
    phoneNumberExistModalDescriptionStart: 'เบอร์ ',
    phoneNumberExistModalDescriptionEnd: ' มีบัญชีอยู่แล้ว กรุณาเข้าสู่ระบบหรือใช้เบอร์อื่น',
    existingAccountModalTitle: 'คุณมีบัญชีอยู่แล้ว',
    existingAccountModalDesciption: 'เข้าสู่ระบบด้วยเบอร์โทรศัพท์หรืออีเมลเพื่อดำเนินการต่อ',
    termsOfUse: 'การสร้างบัญชีถือว่าคุณยอมรับ',
    waitForSignup: 'กรุณารอสักครู่ เรากำลังสร้างบัญชีของคุณ',
  },
  button: {
    continueToLogin: 'ไปที่หน้าเข้าสู่ระบบ',
    changePhoneNumber: 'เปลี่ยนเบอร์โทรศัพท์',
    loginWithPhoneNumber: 'เข้าสู่ระบบด้วยเบอร์โทรศัพท์',
    loginWithEmail: 'เข้าสู่ระบบด้วยอีเมล',
    termsOfUse: 'ข้อกำหนดการใช้งาน',
  },
};
