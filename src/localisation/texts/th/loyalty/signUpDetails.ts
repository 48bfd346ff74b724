import { orderedList } from '../../orderedList';
import { challenges } from './challenges';
import { conditions } from './conditions';

const tierCard = (productType: string) => (name: string) => ({
  name: `ระดับ${name}`,
  salesType: 'รายเดือน',
  productType,
});
const pelvarTier = tierCard('สินค้าที่ร่วมรายการ\nโทวัก เพลวาร์');
const allProductsTier = tierCard('สินค้าโทวักทุกประเภท');
const freshTier = tierCard('สินค้าแผนกอาหารสดที่ร่วมรายการ*');

const monthlyDescription = 'สะสมยอดซื้อสินค้าที่ร่วมรายการ\nภายในรอบ 1 เดือนปฏิทิน\nเพื่อเลื่อนระดับและรับโทวัก คอร์ พอยท์เพิ่ม';
const newDesign = 'ดีไซน์ใหม่ ติดตามยอดซื้อสะสมรายเดือนได้ง่ายกว่าเดิม';
const readAndAcceptTermsOfUse = 'ฉันได้อ่านและยอมรับข้อกำหนดและเงื่อนไขแล้ว';
const sampleProgress = { month: 'ยอดซื้อสะสม มกราคม', year: '2567', prefixText: '' };

const countedPurchases =
  'นับยอดซื้อสินค้าโทวักที่ร่วมรายการ ยกเว้นสุรา ยาสูบ อาหารสำหรับทารกและเด็กเล็ก ยา และสินค้าที่โทวักไม่ได้เป็นผู้จำหน่าย';
const payout = 'รับพอยท์ในวันที่ 5 ของเดือนถัดไป ตามระดับที่ทำได้ ณ วันสิ้นเดือน';
const validity = 'พอยท์มีอายุ 2 ปีปฏิทินนับจากวันที่ได้รับ';
const monthlyReset = 'ยอดสะสมและระดับจะเริ่มนับใหม่ทุกต้นเดือน';

const spacedList = (...items: string[]) => orderedList(...items.map((item) => `${item}<br />`));

export const signUpDetails = {
  pelvarSignUpDetails: {
    title: 'เริ่มภารกิจรับรางวัลรายเดือนกับเพลวาร์',
    description: monthlyDescription,
    whatsNew: {
      title: 'มีอะไรใหม่ใน\nเพลวาร์ ปี 2567?',
      bodyOne: 'เพิ่มระดับจาก 3 → 5 ระดับ\n(บรอนซ์ ซิลเวอร์ โกลด์ แพลทินัม ไดมอนด์)',
      bodyTwo: 'รับพอยท์สูงสุดต่อเดือนเพิ่มจาก 750 → 1,500 พอยท์ ที่ระดับไดมอนด์',
      bodyThree: 'นับยอดเฉพาะสินค้าโทวักที่ร่วมรายการ*',
      bodyFour: newDesign,
    },
    tiers: {
      bronze: pelvarTier('บรอนซ์'),
      silver: pelvarTier('ซิลเวอร์'),
      gold: pelvarTier('โกลด์'),
      platinum: pelvarTier('แพลทินัม'),
      diamond: pelvarTier('ไดมอนด์'),
      pelvarPlus: pelvarTier('เพลวาร์+'),
    },
    challengeRules: orderedList(
      countedPurchases,
      `${payout}<br /><strong>ตัวอย่าง: ถึงระดับซิลเวอร์ในเดือนมกราคม รับ 300 พอยท์ในวันที่ 5 กุมภาพันธ์</strong>`,
      validity,
      monthlyReset,
    ),
    terms: spacedList(
      countedPurchases,
      `ดูยอดซื้อสะสมและพอยท์ได้ในแอปโทวัก คอร์ เท่านั้น ${payout} ${validity} และ 1 พอยท์ใช้แทนเงิน 1 บาทได้ที่แคชเชียร์`,
      challenges.osteloRuleList.ruleThree,
      challenges.osteloRuleList.ruleFour,
    ),
    privacySetting: { ...conditions.pelvar, readAndAcceptTermsOfUse },
    privacySettingTableHeader: {
      header1: 'ยอดซื้อสะสมต่อเดือน',
      header2: 'พอยท์ก่อนหักภาษี ณ ที่จ่าย',
      header3: 'ภาษีหัก ณ ที่จ่าย 3% ของมูลค่าพอยท์ (บาท)',
      header4: 'พอยท์ที่สมาชิกได้รับหลังหักภาษี',
    },
    privacySettingTableRow: { range: '{{from}} - {{to}} บาท', open: '{{from}} บาท ขึ้นไป' },
    progressBar: sampleProgress,
  },
  osteloSignUpDetails: {
    title: 'เริ่มภารกิจรับรางวัลรายเดือน\nกับออสเทโล คลับ',
    description: monthlyDescription,
    whatsNew: {
      title: 'มีอะไรใหม่ในออสเทโล คลับ ปี 2567?',
      bodyOne: 'เพิ่มระดับจาก 3 → 4 ระดับ\n(บรอนซ์ ซิลเวอร์ โกลด์ แพลทินัม)',
      bodyTwo: 'รับพอยท์สูงสุด 1,600 พอยท์ต่อเดือน ที่ระดับแพลทินัม',
      bodyThree: newDesign,
      bodyFour: 'New fresh and exciting design to easily follow your monthly spending progress',
    },
    tiers: {
      bronze: freshTier('บรอนซ์'),
      silver: freshTier('ซิลเวอร์'),
      gold: freshTier('โกลด์'),
      platinum: freshTier('แพลทินัม'),
      diamond: freshTier('ไดมอนด์'),
    },
    terms: spacedList(...Object.values(challenges.osteloRuleList)),
    privacySetting: { ...conditions.ostelo, readAndAcceptTermsOfUse },
    progressBar: sampleProgress,
  },
  pelvarPlusSignUpDetails: {
    name: 'เพลวาร์+',
    title: 'คุณได้รับสิทธิ์เป็นสมาชิกเพลวาร์+',
    description: 'รับคอร์พอยท์สูงสุด 11,500 พอยท์ทุกเดือน!',
    carouselHeader: 'ระดับของเพลวาร์+',
    tiers: {
      greyDiamond: allProductsTier('เกรย์ไดมอนด์'),
      blueDiamond: allProductsTier('บลูไดมอนด์'),
      pinkDiamond: allProductsTier('พิงก์ไดมอนด์'),
    },
    terms: orderedList(
      countedPurchases,
      'มียอดซื้อตั้งแต่ 100,000 บาทต่อเดือนเพื่อเข้าสู่ระดับเพลวาร์+',
      `${payout}<br /><strong>ตัวอย่าง: ยอดซื้อเดือนมกราคม 200,000 บาท อยู่ในระดับบลูไดมอนด์</br>1,500 พอยท์ + 0.5% ของ 200,000 บาท</br>= 2,500 พอยท์ ได้รับในวันที่ 5 กุมภาพันธ์</strong>`,
      'นับยอดซื้อสูงสุด 1,000,000 บาทต่อเดือน คิดเป็น 11,500 พอยท์',
      validity,
      monthlyReset,
    ),
  },
};
