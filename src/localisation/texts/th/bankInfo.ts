import { companyName } from '../operator';

const bankNames = {
  BBL: 'ธนาคารกรุงเทพ จำกัด (มหาชน)',
  KBANK: 'ธนาคารกสิกรไทย จำกัด (มหาชน)',
  KTB: 'ธนาคารกรุงไทย จำกัด (มหาชน)',
  TTB: 'ธนาคารทหารไทยธนชาต จำกัด (มหาชน)',
  SCB: 'ธนาคารไทยพาณิชย์ จำกัด (มหาชน)',
  UOB: 'ธนาคารยูโอบี จำกัด (มหาชน)',
  BAY: 'ธนาคารกรุงศรีอยุธยา จำกัด (มหาชน)',
  GSB: 'ธนาคารออมสิน',
};

export const bankInfo = {
  title: {
    overviewTitle: 'บัญชีธนาคาร',
    overviewDescription: 'เพิ่มบัญชีธนาคารของคุณ',
    areYouSureAdd: 'กรุณายืนยันการเพิ่มบัญชีธนาคารเลขที่ {{accountNumber}}',
  },
  label: {
    bankName: 'ธนาคาร',
    accountName: 'ชื่อบัญชีตามหน้าสมุดบัญชี',
    accountNumber: 'เลขที่บัญชี',
    selectBank: 'เลือกธนาคาร',
    consent1: `ข้าพเจ้ายินยอมให้${companyName.th} เก็บรวบรวม บันทึก ประมวลผล และโอนข้อมูลบัญชีธนาคารของข้าพเจ้า เพื่อคืนเงินค่าสินค้าหรือบริการที่ซื้อผ่านแอปหรือเว็บไซต์`,
    consent2: 'ข้าพเจ้ารับรองว่าบัญชีธนาคารนี้เป็นของข้าพเจ้าและข้อมูลถูกต้อง หากไม่เป็นเช่นนั้น ข้าพเจ้าจะรับผิดชอบความเสียหายที่เกิดขึ้น',
  },
  message: {
    loginRequired: 'กรุณาเข้าสู่ระบบเพื่อดูบัญชีธนาคารของคุณ',
    bankNameRequired: 'กรุณาเลือกธนาคาร',
    nameRequired: 'กรุณากรอกชื่อบัญชี',
    accountNumberRequired: 'กรุณากรอกเลขที่บัญชี',
    enterValidAccount: 'กรุณากรอกเลขที่บัญชีให้ถูกต้อง',
    bankInfoSaved: 'บันทึกบัญชีธนาคารเรียบร้อยแล้ว',
    onlyEnglishAllowed: 'กรุณากรอกชื่อบัญชีเป็นภาษาอังกฤษ',
  },
  bankNames,
  bankNameCodes: {
    '002': bankNames.BBL,
    '004': bankNames.KBANK,
    '006': bankNames.KTB,
    '011': bankNames.TTB,
    '014': bankNames.SCB,
    '024': bankNames.UOB,
    '025': bankNames.BAY,
    '030': bankNames.GSB,
  },
};
