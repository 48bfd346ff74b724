const completedByMethod = {
  IMBANK: 'เราคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>บัญชีธนาคารที่บันทึกไว้</red>เรียบร้อยแล้ว',
  POINT:
    'เราคืนเงิน <red>{{refundAmount}} ฿</red> เป็น<red>คอร์พอยท์</red>เรียบร้อยแล้ว ตรวจสอบยอดพอยท์ได้ที่หน้าบัญชีของคุณ',
  TRUEMONEY: 'เราคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>ทรูมันนี่ วอลเล็ท</red>เรียบร้อยแล้ว',
  CC: 'เราคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>บัตรเครดิต</red>เรียบร้อยแล้ว',
  multipleRefunds: 'ยอดเงินคืนถูกโอนไปยังช่องทางการรับเงินคืนที่คุณเลือกเรียบร้อยแล้ว',
};

const multipleRefundsInProgress =
  'คำสั่งซื้อของคุณมีการคืนเงินมากกว่า 1 รายการ คุณจะได้รับเงินคืนผ่านช่องทางรับเงินคืนที่คุณเลือก สำหรับแต่ละรายการ';

export const refundStatus = {
  label: {
    refundInProgress: 'กำลังคืนเงิน',
    refundUnderReview: 'กำลังตรวจสอบการคืนเงิน',
    refundCompleted: 'คืนเงินสำเร็จ',
    rejectedAtDoorStep: 'มีสินค้าถูกยกเลิกขณะจัดส่ง',
    rejectedAtDoorStepFull: 'สินค้าทั้งหมดถูกยกเลิกขณะจัดส่ง',
  },
  refundInProgressWithAdjustments: {
    default:
      'สินค้าบางรายการหมด เราจึงปรับคำสั่งซื้อของคุณ เราจะคืนเงิน <red>{{refundAmount}} ฿</red> ผ่านช่องทางที่คุณใช้ชำระเงิน',
    bankTransfer:
      'สินค้าบางรายการหมด เราจึงปรับคำสั่งซื้อของคุณ เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เข้าบัญชีธนาคารที่บันทึกไว้ภายใน <red>5-7 วันทำการ</red>',
    tovakPoints:
      'สินค้าบางรายการหมด เราจึงปรับคำสั่งซื้อของคุณ เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เป็น<red>คอร์พอยท์</red>ภายใน <red>1 วันทำการ</red>',
    tmw: 'สินค้าบางรายการหมด เราจึงปรับคำสั่งซื้อของคุณ เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>ทรูมันนี่ วอลเล็ท</red>ภายใน <red>2 วันทำการ</red>',
    card: 'สินค้าบางรายการหมด เราจึงปรับคำสั่งซื้อของคุณ เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>บัตรเครดิต/เดบิต</red>ภายใน <red>30-45 วันทำการ</red>',
  },
  refundInProgress: {
    default: 'คำสั่งซื้อของคุณถูกยกเลิกแล้ว เราจะคืนเงิน <red>{{refundAmount}} ฿</red> ผ่านช่องทางที่คุณใช้ชำระเงิน',
    bankTransfer:
      'คำสั่งซื้อของคุณถูกยกเลิกแล้ว เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>บัญชีธนาคารที่บันทึกไว้</red>ภายใน <red>5-7 วันทำการ</red>',
    tovakPoints:
      'คำสั่งซื้อของคุณถูกยกเลิกแล้ว เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เป็น<red>คอร์พอยท์</red>ภายใน <red>1 วันทำการ</red>',
    tmw: 'คำสั่งซื้อของคุณถูกยกเลิกแล้ว เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>ทรูมันนี่ วอลเล็ท</red>ภายใน <red>2 วันทำการ</red>',
    card: 'คำสั่งซื้อของคุณถูกยกเลิกแล้ว เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>บัตรเครดิต/เดบิต</red>ภายใน <red>30-45 วันทำการ</red>',
    returnedAfterPaid: 'เราจะคืนเงินผ่านช่องทางที่คุณใช้ชำระเงิน',
  },
  refundCompleted: {
    default: 'เราคืนเงิน <red>{{refundAmount}} ฿</red> ผ่านช่องทางที่คุณใช้ชำระเงินเรียบร้อยแล้ว',
    bankTransfer: completedByMethod.IMBANK,
    tovakPoints: completedByMethod.POINT,
    tmw: completedByMethod.TRUEMONEY,
    card: completedByMethod.CC,
    returnedAfterPaid: 'เราคืนเงินทั้งหมดของคำสั่งซื้อนี้ผ่านช่องทางที่คุณใช้ชำระเงินเรียบร้อยแล้ว',
  },
  returnAfterDelivery: {
    refundInProgress: {
      IMBANK: 'เราจะคืนเงินเข้า<red>บัญชีธนาคารที่บันทึกไว้</red>ภายใน <red>5-7 วันทำการ</red>',
      POINT: 'เราจะคืนเงินเป็น<red>คอร์พอยท์</red>ภายใน <red>1 วันทำการ</red>',
      TRUEMONEY: 'เราจะคืนเงินเข้า<red>ทรูมันนี่ วอลเล็ท</red>ภายใน <red>2 วันทำการ</red>',
      CC: 'เราจะคืนเงินเข้า<red>บัตรเครดิต</red>ภายใน <red>30-45 วันทำการ</red>',
      multipleRefunds: multipleRefundsInProgress,
    },
    refundCompleted: completedByMethod,
    refundUnderReview: {
      default: 'คุณได้คืนสินค้าบางรายการ เราจะคืนเงินตามยอดที่มีสิทธิ์ผ่านช่องทางที่คุณเลือก',
    },
  },
  prepaidFullCancel: {
    refundInProgress: {
      IMBANK:
        'คำสั่งซื้อของคุณถูกยกเลิกแล้ว เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>บัญชีธนาคารที่บันทึกไว้</red>ภายใน <red>5-7 วันทำการ</red>',
      POINT:
        'คำสั่งซื้อของคุณถูกยกเลิกแล้ว เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เป็น<red>คอร์พอยท์</red>ภายใน <red>1 วันทำการ</red>',
      TRUEMONEY:
        'คำสั่งซื้อของคุณถูกยกเลิกแล้ว เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>ทรูมันนี่ วอลเล็ท</red>ภายใน <red>2 วันทำการ</red>',
      CC: 'คำสั่งซื้อของคุณถูกยกเลิกแล้ว เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>บัตรเครดิต/เดบิต</red>ภายใน <red>30-45 วันทำการ</red>',
      multipleRefunds: multipleRefundsInProgress,
    },
    refundCompleted: completedByMethod,
    refundUnderReview: {
      default:
        'คำสั่งซื้อของคุณถูกยกเลิกแล้ว เราจะคืนเงินตามยอดที่มีสิทธิ์ผ่านช่องทางที่คุณใช้ชำระเงิน และจะแจ้งให้ทราบเมื่อเริ่มดำเนินการ',
    },
  },
  refundWithAdjustments: {
    refundInProgress: {
      IMBANK:
        'เราได้ปรับรายการในคำสั่งซื้อของคุณ เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>บัญชีธนาคารที่บันทึกไว้</red>ภายใน <red>5-7 วันทำการ</red>',
      POINT:
        'เราได้ปรับรายการในคำสั่งซื้อของคุณ เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เป็น<red>คอร์พอยท์</red>ภายใน <red>1 วันทำการ</red>',
      TRUEMONEY:
        'เราได้ปรับรายการในคำสั่งซื้อของคุณ เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>ทรูมันนี่ วอลเล็ท</red>ภายใน <red>2 วันทำการ</red>',
      CC: 'เราได้ปรับรายการในคำสั่งซื้อของคุณ เราจะคืนเงิน <red>{{refundAmount}} ฿</red> เข้า<red>บัตรเครดิต</red>ภายใน <red>30-45 วันทำการ</red>',
      multipleRefunds: multipleRefundsInProgress,
    },
    refundCompleted: completedByMethod,
    refundUnderReview: {
      default: 'เราได้ปรับรายการในคำสั่งซื้อของคุณ ดูสถานะสินค้าที่ปรับได้ในหน้านี้ เราจะคืนเงินตามยอดที่มีสิทธิ์ผ่านช่องทางที่คุณเลือก',
    },
  },
  rejectedAtDoorStep: {
    default: 'สินค้าบางรายการในคำสั่งซื้อนี้ถูกยกเลิกขณะจัดส่ง ดูสินค้าที่ถูกยกเลิกได้ในรายการด้านล่าง',
    partial: 'สินค้าบางรายการในคำสั่งซื้อนี้ถูกยกเลิกขณะจัดส่ง ดูสินค้าที่ถูกยกเลิกได้ในรายการด้านล่าง',
    full: 'สินค้าทั้งหมดในคำสั่งซื้อนี้ถูกยกเลิกขณะจัดส่ง',
  },
  refundUnderReview: {
    prepaidFullCancel:
      'คำสั่งซื้อของคุณถูกยกเลิกแล้ว เราจะคืนเงินตามยอดที่มีสิทธิ์ผ่านช่องทางที่คุณใช้ชำระเงิน และจะแจ้งให้ทราบเมื่อเริ่มดำเนินการ',
    prepaidOrderAdjusted:
      'เราไม่สามารถจัดส่งสินค้าบางรายการได้ ดูสถานะสินค้าล่าสุดได้ในหน้านี้ เราจะคืนเงินตามยอดที่มีสิทธิ์ผ่านช่องทางที่คุณเลือก',
    rejectAtDeliveryAndRefund: 'คุณได้คืนสินค้าบางรายการ เราจะคืนเงินตามยอดที่มีสิทธิ์ผ่านช่องทางที่คุณเลือก',
  },
};
