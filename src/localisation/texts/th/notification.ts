export const notification = {
  notificationsHistoryScreenHeaderTitle: 'ข้อความ',
  message: {
    noNotifications: 'ยังไม่มีข้อความ',
    comeBackLater: 'แวะกลับมาดูโปรโมชันและข้อความใหม่ได้ภายหลัง',
  },
  button: {
    backToShopping: 'กลับไปช้อปต่อ',
    delete: 'ลบ',
  },
  label: {
    all: 'ทั้งหมด',
    alerts: 'การแจ้งเตือน',
    promotions: 'โปรโมชัน',
  },
};
