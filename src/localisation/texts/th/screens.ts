export const screens = {
  failed: 'โหลดหน้านี้ไม่สำเร็จ\nกรุณาตรวจสอบการเชื่อมต่อ',
  moreFailed: 'ไม่สามารถโหลดรายการเพิ่มเติมได้',
  cardsFailed: 'ไม่สามารถโหลดบัตรสมาชิกของคุณได้',
  retry: 'ลองอีกครั้ง',
  close: 'ปิด',
  less: 'ลด',
  more: 'เพิ่ม',
  previous: 'ก่อนหน้า',
  showPassword: 'แสดงรหัสผ่าน',
  hidePassword: 'ซ่อนรหัสผ่าน',
  names: {
    search: 'ค้นหา',
    scanner: 'สแกนบาร์โค้ด',
    thailand: 'ประเทศไทย',
  },
  partner: {
    refused: 'เกิดข้อผิดพลาด',
    failed: 'เกิดข้อผิดพลาด',
  },
  missingFile: {
    ID_DOCUMENT: 'กรุณาอัปโหลดบัตรประชาชนหรือหนังสือเดินทาง',
    COMPANY_AFFI: 'กรุณาอัปโหลดหนังสือรับรองบริษัท',
    ALCOHOL_LICENSE: 'กรุณาอัปโหลดใบอนุญาตขายสุรา',
  },
};
