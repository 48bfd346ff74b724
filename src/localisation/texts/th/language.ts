export const language = {
  title: 'ภาษา',
  label: {
    selectLangDescription: 'เลือกภาษาที่ต้องการใช้งาน',
    language: 'ไทย',
    english: 'English',
    thai: 'ไทย',
  },
  message: {
    deviceLangChanged: 'คุณได้เปลี่ยนภาษาบนอุปกรณ์ของคุณ โปรดเลือกภาษาที่คุณต้องการใช้งานบนโทวัก คอร์ แอป',
  },
  button: {
    engLanguage: 'English',
    thaiLanguage: 'ภาษาไทย',
  },
};
