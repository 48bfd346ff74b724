export const business = {
  title: 'ธุรกิจของฉัน',
  label: {
    selectYourType: 'เลือกประเภทธุรกิจของคุณ',
    growYourBusiness: 'เราพร้อมช่วยให้ธุรกิจของคุณเติบโต!',
    cuisineType: 'ประเภทอาหาร',
    averageRestaurantSeats: 'จำนวนที่นั่งในร้านโดยเฉลี่ย',
    numberOfRooms: 'จำนวนห้องพัก',
    purChasesPerCustomer: 'ยอดซื้อเฉลี่ยต่อลูกค้า',
    other: 'โปรดระบุ',
    optional: 'ไม่บังคับ',
    numberOfBranches: 'จำนวนสาขา',
    starRating: 'ระดับดาว',
    peoplePerMonth: 'จำนวนคนที่ให้บริการต่อเดือน',
    customersPerMonth: 'จำนวนลูกค้าต่อเดือน',
    averageCafeSeats: 'จำนวนที่นั่งในคาเฟ่โดยเฉลี่ย',
    otherBusinessType: 'ธุรกิจประเภทอื่น',
    notBusinessType: 'ลูกค้าทั่วไป',
  },
  message: {
    growYourBusiness: 'เราอยากรู้จักคุณให้มากขึ้น เพื่อมอบบริการที่ตอบโจทย์ธุรกิจของคุณที่สุด เพียงกรอกข้อมูลธุรกิจให้เราทราบ',
    notSent: 'ส่งข้อมูลธุรกิจของคุณไม่สำเร็จ กรุณากรอกอีกครั้งเมื่อคุณกลับมา',
  },
  button: {
    continue: 'ดำเนินการต่อ',
    finish: 'เสร็จสิ้น',
    fillOutDetails: 'กรอกข้อมูล',
    doItLater: 'ไว้ภายหลัง',
  },
  thankYouStep: {
    title: 'ขอบคุณ!',
    subTitle: 'เราได้รับข้อมูลธุรกิจของคุณแล้ว ขอให้สนุกกับการช้อป!',
  },
  contactInfoStep: {
    title: 'กรอกข้อมูลธุรกิจของคุณ',
    label: {
      contactName: 'ชื่อผู้ติดต่อ',
      businessName: 'ชื่อธุรกิจ',
      phoneNumber: 'เบอร์โทรศัพท์',
      mobile: 'มือถือ',
      mobileNumber: 'เบอร์มือถือ',
    },
    validation: {
      phoneNumber: 'เบอร์โทรศัพท์ต้องมี 9 ถึง 10 หลัก',
    },
  },
};
