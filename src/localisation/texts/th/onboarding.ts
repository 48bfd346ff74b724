export const onboarding = {
  label: {
    titleSlide1: 'ครบทุกอย่างเพื่อธุรกิจคุณ',
    titleSlide2: 'ยิ่งซื้อมาก ยิ่งประหยัด',
    titleSlide3: 'ส่งตรงถึงร้าน',
    subtitleSlide1: 'อาหารสด ของแห้ง และของใช้ ครบในแอปเดียว',
    subtitleSlide2: 'ราคาส่งที่ถูกลงเมื่อซื้อมากขึ้น',
    subtitleSlide3: 'เลือกวันและเวลาที่คุณสะดวก',
    titleOnboardingEnd: 'พร้อมแล้ว',
    subtitleOnboardingEnd: 'สร้างบัญชีเพื่อสั่งซื้อครั้งแรก',
    titleOnboardingEndV2: 'พร้อมช้อปหรือยัง?',
    subtitleOnboardingEndV2: 'เข้าสู่ระบบหรือสร้างบัญชีเพื่อเริ่มใช้งาน',
  },
  button: {
    back: 'กลับ',
    next: 'ถัดไป',
    skip: 'ข้าม',
    getStarted: 'เริ่มใช้งาน',
    createAccount: 'สร้างบัญชี',
    goShopping: 'ไปช้อปเลย',
    login: 'เข้าสู่ระบบ',
  },
};
