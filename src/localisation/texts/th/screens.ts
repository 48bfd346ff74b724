export const screens = {
  comingSoon: 'พบกันเร็วๆ นี้ เรากำลังเตรียมหน้านี้ให้คุณ',
  failed: 'โหลดหน้านี้ไม่สำเร็จ กรุณาตรวจสอบการเชื่อมต่อ',
  moreFailed: 'ไม่สามารถโหลดรายการเพิ่มเติมได้',
  retry: 'ลองอีกครั้ง',
  close: 'ปิด',
  names: {
    home: 'ครบทุกอย่างเพื่อธุรกิจของคุณ',
    categories: 'หมวดหมู่',
    product: 'รายละเอียดสินค้า',
    search: 'ค้นหา',
    scanner: 'สแกนบาร์โค้ด',
    recommendations: 'แนะนำสำหรับคุณ',
    offers: 'โปรโมชัน',
    campaigns: 'แคมเปญ',
    page: 'หน้าเว็บ',
    videos: 'วิดีโอ',
  },
};
