export const maintenance = {
  label: {
    weAreVerySorry: 'ขออภัย!',
    infoText: 'แอปปิดปรับปรุงชั่วคราว เราจะกลับมาให้บริการเร็วๆ นี้',
    settingsTitle: 'เปิดการแจ้งเตือน',
    quitApp: 'เราจะแจ้งให้ทราบเมื่อปรับปรุงเสร็จ',
  },
  message: {
    quitApp: 'แตะปุ่มด้านล่างเพื่อปิดแอป',
    openSettings: 'เปิดการตั้งค่า',
    cancel: 'ยกเลิก',
    disabledNotifications: 'คุณปิดการแจ้งเตือนอยู่ กรุณาเปิดการแจ้งเตือนเพื่อรับข่าวสารจากเรา',
  },
  button: {
    notifyMe: 'แจ้งเตือนฉัน',
    notNow: 'ไว้ภายหลัง',
    settings: 'การตั้งค่า',
    quitApp: 'ปิดแอป',
  },
};
