/**
 * Thai has no blanks between its words: a line ends where the phone's dictionary sees the end of one. It does not know
 * names and loan words, and takes compounds apart. These words stay whole; "|" is where it would cut.
 */
const CUT_WORDS = `
  โท|วัก เพล|วาร์ รัส|เมล ออ|ส|เท|โล โอ|วิ|โล ทรู|มัน|นี่ เทรล|โม|นา คอร์|พอยท์ จำ|นว|น|คอร์|พอยท์ เก|รย์|ไดมอนด์ บลู|ไดมอนด์
  พิง|ก์|ไดมอนด์ ทหารไทย|ธน|ชาต ยู|โอบี

  คิว|อาร์|โค้ด จา|ก|ลิ|สต์ ช้อป|ปิ้ง เช็ค|เอา|ท์ แช|ท ดี|ล บาร์|โค้ด โบ|ร|ชัวร์ โปร|โม|ชัน พรี|ออ|เด|อร์ พาร์|ท|เนอ|ร์ ลิ|สต์ สต็|อก
  โซ|เชีย|ล|มี|เดีย อะ|คา|เด|มี อัป|โหลด อี|โค้ด แอป|พลิ|เค|ชัน

  โค|ล่า ซี|เล็คท์ เบ|เก|อรี่ พาส|เจ|อร์|ไรส์ เฟ|รนช์|ฟ|ราย|ส์ มอส|ซา|เรล|ลา ยู|เอ|ช|ที โย|เกิร์ต ลา|เกอร์ วา|นิล|ลา วิ|ป|ปิ้ง
  ส|เต|น|เลส ส|เต๊ก สต|รอว์|เบอร์|รี ส|เปรย์ อะ|โว|คา|โด อา|รา|บิ|ก้า เอ|ส|เพ|รส|โซ

  เกี่ยว|กับ ข้อ|กำหนด ข้อ|เสนอ ขั้น|ตอน ขั้น|ต่ำ ขึ้น|ไป เข้า|สู่|ระบบ คง|เหลือ คัด|ลอก คำ|สั่ง|ซื้อ คิด|เห็น คืน|เงิน เครื่อง|ดื่ม
  เงิน|คืน จัด|ส่ง เจ้า|หน้าที่ แจ้ง|เตือน ช่วย|เหลือ ช่อง|ทาง ชำระ|เงิน เชื่อม|ต่อ ใช้|งาน ด้าน|ล่าง ดูรา|คา ดำเนิน|การ ตรวจ|สอบ ต่อ|ย|อด
  ตั้ง|ค่า ถูก|ต้อง ที่|นี่ ที่|อยู่ น้ำ|หนัก เบอร์|โทรศัพท์ ประจำ|ตัว ปลด|ล็อก ปลาย|ทาง ปัก|หมุด เป้า|หมาย เปิด|เผย ผิด|พลาด
  ผู้|ขาย ผู้|เสีย|ภาษี พรุ่ง|นี้ เพิ่ม|เติม เพียง|พอ ภาย|หลัง ภาร|กิจ มือ|ถือ เมื่อ|ย|อด ย้อน|กลับ ระ|ดับ รหัส|ผ่าน รับ|ผิด|ชอบ
  ร้าน|ค้า ราย|เดือน ราย|ละเอียด ลง|ทะเบียน ล่วง|หน้า ลุ้น|โชค เล็ก|น้อย เลข|ที่ แล้ว|ก|ลับ วัน|ทำการ วัน|ที่ สะ|สม ส่วน|ตัว ส่วน|บุคคล
  สั่ง|ซื้อ สิทธิ|ประโยชน์ สิน|ค้า สิ้น|สุด เส้น|ทาง หมด|อายุ หมวด|หมู่ อ่าน|เพิ่ม|เติม อีก|ครั้ง`;

const inPieces = CUT_WORDS.trim()
  .split(/\s+/)
  .map((word) => word.split('|'));
// The longer first: one may begin with another.
const words = inPieces.map((pieces) => pieces.join('')).sort((one, other) => other.length - one.length);

// A price by itself needs none: it has no next word.
const SIZE = '\\d (?:kg|g|L|ml|pcs|กก\\.|กรัม|ลิตร|มล\\.|ชิ้น|฿(?= ))(?![a-z])';

/** And the size of a pack or a sum in a sentence: the last digit stays with its unit. */
export const WHOLE_WORDS = new RegExp(`(${words.join('|')}|${SIZE})`, 'g');

// The app's fonts have this joiner, unlike the usual one, so no other font comes in and moves the line.
const JOINER = '\u200D';
const joinedWords = new Map(inPieces.map((pieces) => [pieces.join(''), pieces.join(JOINER)]));

/** For where nothing but the characters can tell what belongs together. */
export const withJoiners = (text: string) =>
  text.replace(WHOLE_WORDS, (word) => joinedWords.get(word) ?? word.replace(' ', '\u00A0'));
