export type DeliverySpeed = 'regular' | 'express';

export type Store = {
  storeCode: string;
  name: string;
  /** Whether the store makes regular deliveries, or only express deliveries within hours. */
  speed: DeliverySpeed;
  sameDay: boolean;
  latitude: number;
  longitude: number;
};

const storeRows: [code: string, name: string, DeliverySpeed, sameDay: boolean, lat: number, lng: number][] = [
  ['01', 'Tovak Lat Phrao', 'regular', true, 13.7671, 100.6389],
  ['02', 'Tovak Sathon', 'regular', true, 13.7122, 100.5331],
  ['03', 'Tovak Chaeng Watthana', 'regular', true, 13.8957, 100.5562],
  ['04', 'Tovak Chiang Mai', 'regular', false, 18.7935, 99.0236],
  ['05', 'Tovak Phuket', 'regular', false, 7.8968, 98.3672],
  ['06', 'Tovak Pattaya', 'regular', false, 12.9045, 100.8962],
  ['801', 'Tovak Express Bang Kapi', 'express', true, 13.7648, 100.6471],
  ['802', 'Tovak Express Sukhumvit', 'express', true, 13.7306, 100.5698],
];

export const stores: Store[] = storeRows.map(([storeCode, name, speed, sameDay, latitude, longitude]) => ({
  storeCode,
  name,
  speed,
  sameDay,
  latitude,
  longitude,
}));

export const storeByCode = (code: string | undefined) => stores.find(({ storeCode }) => storeCode === code);

/** The regular store of Khlong Chan (10240). Visitors without a location get this store. */
export const DEFAULT_STORE_CODE = '01';
export const EXPRESS_HOURS = { from: 6, to: 22 };

/**
 * The codes of the stores that deliver to an area, or the reason why no store delivers there. The regular store comes first.
 */
type Service = string[] | 'SOON' | 'NOT_DELIVERABLE';
type Names = [id: string, english: string, thai: string];

/**
 * The provinces. The id of a district begins with the id of its province, and the id of a sub-district with the id of its
 * district.
 */
const provinces: Names[] = [
  ['10', 'Bangkok', 'กรุงเทพมหานคร'],
  ['50', 'Chiang Mai', 'เชียงใหม่'],
  ['20', 'Chon Buri', 'ชลบุรี'],
  ['58', 'Mae Hong Son', 'แม่ฮ่องสอน'],
  ['55', 'Nan', 'น่าน'],
  ['12', 'Nonthaburi', 'นนทบุรี'],
  ['83', 'Phuket', 'ภูเก็ต'],
];

const districts: Names[] = [
  ['1003', 'Nong Chok', 'หนองจอก'],
  ['1004', 'Bang Rak', 'บางรัก'],
  ['1006', 'Bang Kapi', 'บางกะปิ'],
  ['1007', 'Pathum Wan', 'ปทุมวัน'],
  ['1027', 'Bueng Kum', 'บึงกุ่ม'],
  ['1030', 'Chatuchak', 'จตุจักร'],
  ['1033', 'Khlong Toei', 'คลองเตย'],
  ['1039', 'Watthana', 'วัฒนา'],
  ['1201', 'Mueang Nonthaburi', 'เมืองนนทบุรี'],
  ['1206', 'Pak Kret', 'ปากเกร็ด'],
  ['2004', 'Bang Lamung', 'บางละมุง'],
  ['2008', 'Ko Sichang', 'เกาะสีชัง'],
  ['5001', 'Mueang Chiang Mai', 'เมืองเชียงใหม่'],
  ['5007', 'Mae Rim', 'แม่ริม'],
  ['5025', 'Galyani Vadhana', 'กัลยาณิวัฒนา'],
  ['5501', 'Mueang Nan', 'เมืองน่าน'],
  ['5803', 'Pai', 'ปาย'],
  ['8301', 'Mueang Phuket', 'เมืองภูเก็ต'],
  ['8302', 'Kathu', 'กะทู้'],
];

/** The sub-districts, unsorted as in the real service. The app itself puts the areas with delivery first. */
const subdistricts: [...Names, zip: string, Service][] = [
  ['100303', 'Khlong Sip', 'คลองสิบ', '10530', 'NOT_DELIVERABLE'],
  ['102701', 'Khlong Kum', 'คลองกุ่ม', '10240', ['01']],
  ['100608', 'Hua Mak', 'หัวหมาก', '10240', ['01', '801']],
  ['100601', 'Khlong Chan', 'คลองจั่น', '10240', ['01', '801']],
  ['100401', 'Maha Phruettharam', 'มหาพฤฒาราม', '10500', ['02']],
  ['100402', 'Si Lom', 'สีลม', '10500', ['02']],
  ['100403', 'Suriyawong', 'สุริยวงศ์', '10500', ['02']],
  ['100701', 'Rong Mueang', 'รองเมือง', '10330', ['02']],
  ['100704', 'Lumphini', 'ลุมพินี', '10330', ['02', '802']],
  ['103001', 'Lat Yao', 'ลาดยาว', '10900', ['03']],
  ['103004', 'Chom Phon', 'จอมพล', '10900', ['01']],
  ['103301', 'Khlong Toei', 'คลองเตย', '10110', ['02', '802']],
  ['103302', 'Khlong Tan', 'คลองตัน', '10110', ['02', '802']],
  ['103901', 'Khlong Toei Nuea', 'คลองเตยเหนือ', '10110', ['02', '802']],
  ['103902', 'Khlong Tan Nuea', 'คลองตันเหนือ', '10110', ['02', '802']],
  ['103903', 'Phra Khanong Nuea', 'พระโขนงเหนือ', '10110', ['02']],
  ['100301', 'Krathum Rai', 'กระทุ่มราย', '10530', ['01']],
  ['100302', 'Nong Chok', 'หนองจอก', '10530', 'SOON'],
  ['120607', 'Ko Kret', 'เกาะเกร็ด', '11120', 'NOT_DELIVERABLE'],
  ['120101', 'Suan Yai', 'สวนใหญ่', '11000', ['03']],
  ['120102', 'Talat Khwan', 'ตลาดขวัญ', '11000', ['03']],
  ['120601', 'Pak Kret', 'ปากเกร็ด', '11120', ['03']],
  ['120602', 'Bang Talat', 'บางตลาด', '11120', ['03']],
  ['200801', 'Tha Thewawong', 'ท่าเทววงษ์', '20120', 'NOT_DELIVERABLE'],
  ['200404', 'Nong Prue', 'หนองปรือ', '20150', ['06']],
  ['200408', 'Na Kluea', 'นาเกลือ', '20150', ['06']],
  ['500701', 'Rim Tai', 'ริมใต้', '50180', 'SOON'],
  ['500702', 'Rim Nuea', 'ริมเหนือ', '50180', 'SOON'],
  ['500101', 'Si Phum', 'ศรีภูมิ', '50200', ['04']],
  ['500108', 'Suthep', 'สุเทพ', '50200', ['04']],
  ['500105', 'Chang Khlan', 'ช้างคลาน', '50100', ['04']],
  ['550101', 'Nai Wiang', 'ในเวียง', '55000', 'SOON'],
  ['550104', 'Pha Sing', 'ผาสิงห์', '55000', 'SOON'],
  ['580301', 'Wiang Tai', 'เวียงใต้', '58130', 'NOT_DELIVERABLE'],
  ['580302', 'Wiang Nuea', 'เวียงเหนือ', '58130', 'NOT_DELIVERABLE'],
  ['502501', 'Ban Chan', 'บ้านจันทร์', '58130', 'NOT_DELIVERABLE'],
  ['830101', 'Talat Yai', 'ตลาดใหญ่', '83000', ['05']],
  ['830105', 'Wichit', 'วิชิต', '83000', ['05']],
  ['830202', 'Patong', 'ป่าตอง', '83150', ['05']],
  ['830203', 'Kamala', 'กมลา', '83150', ['05']],
];

function holder(table: Names[], id: string): Names {
  const row = table.find(([holderId]) => id.startsWith(holderId));
  if (!row) throw new Error(`Nothing holds the area ${id}`);
  return row;
}

/**
 * The areas in the short form that the app receives: `z` is the postcode, `s` the sub-district, `d` the district, `p` the
 * province. `se`, `de` and `pe` are the English names.
 */
export const storeAreas = subdistricts.map(([sID, se, s, z, service]) => {
  const [dID, de, d] = holder(districts, sID);
  const [pID, pe, p] = holder(provinces, sID);
  const st = Array.isArray(service) ? service : [];
  const stType = st.flatMap((code) => storeByCode(code)?.speed ?? []);
  const status = Array.isArray(service) ? 'DELIVERABLE' : service;
  return { z, s, se, d, de, p, pe, sID, dID, pID, st, stType, status };
});

export type StoreArea = (typeof storeAreas)[number];

/** Finds an area. `subdistrict` can be an English name, a Thai name or an id. */
export const findStoreArea = (zipcode: string | number, subdistrict: string) =>
  storeAreas.find(({ z, s, se, sID }) => z === String(zipcode) && [se, s, sID].includes(subdistrict));

export const storesOfArea = (area: StoreArea | undefined): Store[] =>
  area?.st.flatMap((code) => storeByCode(code) ?? []) ?? [];
