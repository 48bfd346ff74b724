export const postPurchaseFeedback = {
  feedback: {
    title: 'How happy are you with the order?',
    submitted: 'เราได้รับความคิดเห็นของคุณแล้ว ขอบคุณ :)',
    options: {
      notAtAll: 'Not at all',
      unHappy: 'Unhappy',
      itsOkay: 'It’s okay',
      happy: 'Happy',
      veryHappy: 'Very happy!',
    },
  },
  detailFeedback: {
    pageTitle: 'ประเมินคำสั่งซื้อ',
    title: 'ให้คะแนนสินค้าและบริการจัดส่งของเรา...',
    submitFeedback: 'ส่งความคิดเห็น',
    productAndPackaging: {
      title: 'สินค้าและการแพ็ก',
      happySubtitle: 'ดีใจที่คุณชอบ! ประทับใจเรื่องใดเป็นพิเศษ?',
      unHappySubtitle: 'เราควรปรับปรุงเรื่องใด?',
      options: {
        completeOrder: 'ได้รับสินค้าครบ',
        goodPackaging: 'แพ็กสินค้าดี',
        goodProductQuality: 'สินค้าคุณภาพดี',
        receivedCorrectItems: 'ได้รับสินค้าถูกต้อง',
        incompleteOrder: 'ได้รับสินค้าไม่ครบ',
        badProductQuality: 'สินค้าคุณภาพไม่ดี',
        poorPackaging: 'แพ็กสินค้าไม่ดี',
        incorrectItems: 'ได้รับสินค้าผิด',
      },
    },
    deliveryService: {
      title: 'บริการจัดส่ง',
      happySubtitle: 'ดีใจที่คุณชอบ! ประทับใจเรื่องใดเป็นพิเศษ?',
      unHappySubtitle: 'เราควรปรับปรุงเรื่องใด?',
      options: {
        deliveryTimeliness: 'ส่งตรงเวลา',
        driverHasGoodManner: 'พนักงานสุภาพ',
        driverKnowsTheRoute: 'พนักงานชำนาญเส้นทาง',
        goodProductHanding: 'ดูแลสินค้าดี',
        arrivingLate: 'มาช้าหรือเร็วเกินไป',
        driverHasBadManner: 'พนักงานไม่สุภาพ',
        driverDidnotKnowTheRoute: 'พนักงานไม่รู้เส้นทาง',
        badProductHandling: 'ดูแลสินค้าไม่ดี',
      },
    },
    tellUsMore: {
      title: 'บอกเราเพิ่มเติม',
      subtitle: 'มีเรื่องอื่นที่อยากบอกเราไหม?',
    },
  },
  feedbackSubmitted: {
    title: 'ขอบคุณสำหรับความคิดเห็น :)',
    subtitle: 'ทุกความคิดเห็นมีค่า เราจะนำไปพัฒนาบริการให้ดียิ่งขึ้น!',
    close: 'ปิด',
  },
  submitFailed: 'ขออภัย ระบบขัดข้อง กรุณาลองใหม่ภายหลัง',
  submitValidationFalied: 'กรุณาเลือกเหตุผลก่อนส่งความคิดเห็น',
};
