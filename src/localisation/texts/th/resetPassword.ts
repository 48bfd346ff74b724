export const resetPassword = {
  title: {
    resetPassword: 'รีเซ็ตรหัสผ่าน',
    createNewPassword: 'ตั้งรหัสผ่านใหม่',
  },
  message: {
    emailWithInstruction: 'กรอกอีเมลของคุณเพื่อรับวิธีรีเซ็ตรหัสผ่าน',
    modalDoneTitle: 'กรุณาตรวจสอบอีเมล',
    modalDoneMessage: 'เราส่งวิธีรีเซ็ตรหัสผ่านไปที่ {{email}} แล้ว',
    modalIssueMessage: 'ไม่ได้รับอีเมล? ลองตรวจสอบในกล่องจดหมายขยะ',
    validationContainsCharecters: 'อย่างน้อย {{number}} ตัวอักษร',
    validationContainsNumber: 'มีตัวเลขอย่างน้อย {{number}} ตัว',
    validationContainsUppercaseLatter: 'มีตัวพิมพ์ใหญ่อย่างน้อย {{number}} ตัว',
    validationContainsSymbol: 'มีสัญลักษณ์อย่างน้อย {{number}} ตัว',
    passwordDoesNotMutch: 'รหัสผ่านไม่ตรงกัน',
    invalidPassword: 'รหัสผ่านไม่ถูกต้อง',
    changePasswrodSuccessModalTitle: 'เปลี่ยนรหัสผ่านแล้ว',
    passwordHasBeenChanged: 'เปลี่ยนรหัสผ่านของคุณเรียบร้อยแล้ว',
    resetYourPasswordPopupTitle: 'รีเซ็ตรหัสผ่านของคุณ',
    resetYourPasswordPopupDescription: 'รีเซ็ตรหัสผ่านที่โทวักคลิก หรือเข้าสู่ระบบด้วยเบอร์โทรศัพท์',
  },
  label: {
    email: 'อีเมล',
    oldPassword: 'รหัสผ่านเดิม',
    newPassword: 'รหัสผ่านใหม่',
    confirmNewPassword: 'ยืนยันรหัสผ่านใหม่',
  },
  button: {
    updatePassword: 'เปลี่ยนรหัสผ่าน',
    loginWithPhone: 'เข้าสู่ระบบด้วยเบอร์โทรศัพท์',
    ressetPasswordInTovakClick: 'รีเซ็ตรหัสผ่านที่โทวักคลิก',
  },
};
