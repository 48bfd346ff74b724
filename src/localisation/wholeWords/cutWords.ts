/**
 * Words that must not be split at the end of a line. Thai has no spaces between words, so phones use a dictionary to find where
 * a word ends. The dictionary does not know names and loan words, and it splits compounds. "|" marks where it would split a
 * word.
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
  เตา|อบ ตั้ง|ค่า ถูก|ต้อง ที่|จ่าย ที่|นี่ ที่|อยู่ น้ำ|หนัก เบอร์|โทรศัพท์ ประจำ|ตัว ประกาศ|ผล ปลด|ล็อก ปลาย|ทาง ปัก|หมุด เป้า|หมาย เปิด|เผย ผิด|พลาด
  ผู้|ขาย ผู้|เสีย|ภาษี พรุ่ง|นี้ เพิ่ม|เติม เพียง|พอ ภาย|หลัง ภาร|กิจ มือ|ถือ เมื่อ|ย|อด ไม่|พร้อม ย้อน|กลับ ระ|ดับ รหัส|ผ่าน รับ|ผิด|ชอบ
  ร้าน|ค้า ราย|เดือน ราย|ละเอียด ลง|ทะเบียน ล่วง|หน้า ลุ้น|โชค เล็ก|น้อย เลข|ที่ แล้ว|ก|ลับ วัน|ทำการ วัน|ที่ สะ|สม ส่วน|ตัว ส่วน|บุคคล
  สั่ง|ซื้อ สิทธิ|ประโยชน์ สิน|ค้า สิ้น|สุด เส้น|ทาง หมด|อายุ หมวด|หมู่ อ่าน|เพิ่ม|เติม อีก|ครั้ง`;

/**
 * The words that must not be split. Longer words come first, so that a search does not find only the shorter word at their
 * beginning.
 */
export const wordsInPieces = CUT_WORDS.trim()
  .split(/\s+/)
  .map((word) => word.split('|'))
  .sort((one, other) => other.join('').length - one.join('').length);

/**
 * Matches the last digit of an amount and its unit, such as "5 kg" or "2000 ฿", and the number of pieces after them, such as
 * " x 12". A text that is only a price does not match.
 */
export const SIZE =
  '\\d (?:kg|g|L|ml|oz|pcs|points|กก\\.|กรัม|ลิตร|มล\\.|ออนซ์|ชิ้น|พอยท์|฿(?= )|(?<=[a-zก-๙].*)฿)(?![a-z])(?: x \\d+)?';

const MONTH = '[A-Z][a-z]{2,8}|[ก-ฮ]+\\.[ก-ฮ]+\\.|[ก-์]+(?:คม|ยน|พันธ์)';
const DATE = `\\d (?:${MONTH}) \\d{4}`;
const HOURS = '\\d\\d:\\d\\d ?- ?\\d\\d:\\d\\d';
/** Matches dates, times such as "at 13:05", opening hours, and ranges such as "5-7". */
export const MOMENT = `${DATE}|(?:(?:at|เวลา) (?:${HOURS}|\\d\\d:\\d\\d)|${HOURS})(?: น\\.)?|\\d-\\d`;
