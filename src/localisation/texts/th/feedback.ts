export const feedback = {
  label: {
    rateUs: 'ให้คะแนนเรา',
    howExperience: 'การช้อปของคุณเป็นอย่างไรบ้าง?',
    feedback: 'ความคิดเห็น',
    thankYou: 'ขอบคุณ!',
    thankYouDescription: 'ความคิดเห็นของคุณช่วยให้เราพัฒนาบริการให้ดียิ่งขึ้น',
    oops: 'ขออภัย!',
    oopsDescription: 'ดูเหมือนจะเกิดข้อผิดพลาด',
  },
  button: {
    send: 'ส่ง',
    retry: 'ลองอีกครั้ง',
  },
};
