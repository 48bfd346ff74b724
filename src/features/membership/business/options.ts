/**
 * The options of a question, in the order in which they are displayed. The business record stores the key of the chosen option.
 */
export type Options = Record<string, { en: string; th: string }>;

export const businessTypesData: Options = {
  restaurantType: { en: 'Restaurant', th: 'ร้านอาหาร' },
  hotelType: { en: 'Hotel & Accommodation', th: 'โรงแรมและที่พัก' },
  onlineOnlyType: { en: 'Online-only restaurant', th: 'ร้านอาหารออนไลน์' },
  cateringType: { en: 'Catering', th: 'จัดเลี้ยง' },
  streetFoodType: { en: 'Street Food Kiosk', th: 'ร้านอาหารสตรีทฟู๊ด' },
  cafeType: { en: 'Cafe', th: 'คาเฟ่' },
  otherType: { en: 'Other business types', th: 'ธุรกิจประเภทอื่นๆ' },
  notBusinessType: { en: 'Not a business user', th: 'ลูกค้าทั่วไป' },
};

export const cuisine: Options = {
  coffee: { en: 'Coffee / Drinks / Desserts', th: 'กาแฟ เครื่องดื่ม และของว่าง' },
  bakery: { en: 'Bakery', th: 'เบเกอรี่' },
  thaiFood: { en: 'Thai food', th: 'อาหารไทย' },
  japanese: { en: 'Japanese', th: 'อาหารญี่ปุ่น' },
  korean: { en: 'Korean', th: 'อาหารเกาหลี' },
  chinese: { en: 'Chinese', th: 'อาหารจีน' },
  vietnamese: { en: 'Vietnamese', th: 'อาหารเวียดนาม' },
  western: { en: 'Western', th: 'อาหารยุโรป' },
  muslim: { en: 'Muslim', th: 'อาหารอิสลาม' },
  indian: { en: 'Indian', th: 'อาหารอินเดีย' },
  middleEastern: { en: 'Middle eastern', th: 'อาหารอาหรับ' },
  other: { en: 'Other', th: 'อื่นๆ' },
};

export const branches: Options = {
  one: { en: 'Just 1 branch, this location only', th: 'มีสาขาแค่ที่นี่ที่เดียว' },
  moreThanOne: { en: 'More than 1', th: 'มีสาขาอื่นด้วย' },
};

export const customersServed: Options = {
  lessThan20: { en: 'Less than 20', th: 'น้อยกว่า 20 ที่นั่ง' },
  served_21_40: { en: '21 - 40', th: '21 - 40 ที่นั่ง' },
  served_41_100: { en: '41 - 100', th: '41 - 100 ที่นั่ง' },
  served_101_200: { en: '101 - 200', th: '101 - 200 ที่นั่ง' },
  served_201_400: { en: '201 - 400', th: '201 - 400 ที่นั่ง' },
  served_401_1200: { en: '401 - 1200', th: '401 - 1200 ที่นั่ง' },
  moreThan_1200: { en: 'more than 1200', th: 'มากกว่า 1200 ที่นั่ง' },
};

export const rooms: Options = {
  fewerThan20: { en: 'Fewer than 10 rooms', th: 'น้อยกว่า 10 ห้อง' },
  rooms_11_20: { en: '11 - 20 rooms', th: '11 - 20 ห้อง' },
  rooms_21_100: { en: '21 - 100 rooms', th: '21 - 100 ห้อง' },
  rooms_101_500: { en: '101 - 500 rooms', th: '101 - 500 ห้อง' },
  rooms_501_1000: { en: '501 - 1000 rooms', th: '501 - 1000 ห้อง' },
};

export const restaurantSeats: Options = {
  lessThan20: { en: 'Less than 20 seats', th: 'น้อยกว่า 20 ที่นั่ง' },
  seats_21_40: { en: '21-40 seats', th: '21-40 ที่นั่ง' },
  seats_41_100: { en: '41 - 100 seats', th: '41 - 100 ที่นั่ง' },
  seats_101_200: { en: '101 - 200 seats', th: '101 - 200 ที่นั่ง' },
  seats_201_400: { en: '201 - 400 seats', th: '201 - 400 ที่นั่ง' },
  seats_401_1200: { en: '401 - 1200 seats', th: '401 - 1200 ที่นั่ง' },
  moreThan_1200: { en: 'more than 1200 seats', th: 'มากกว่า 1200 ที่นั่ง' },
};

export const cafeSeats: Options = {
  lessThan20: { en: 'Less than 20 seats', th: 'น้อยกว่า 20 ที่นั่ง' },
  served_21_40: { en: '21 - 40 seats', th: '21 - 40 ที่นั่ง' },
  served_41_100: { en: '41 - 100 seats', th: '41 - 100 ที่นั่ง' },
  served_101_200: { en: '101 - 200 seats', th: '101 - 200 ที่นั่ง' },
  served_201_400: { en: '201 - 400 seats', th: '201 - 400 ที่นั่ง' },
  served_401_1200: { en: '401 - 1200 seats', th: '401 - 1200 ที่นั่ง' },
  moreThan_1200: { en: 'more than 1200 seats', th: 'มากกว่า 1200 ที่นั่ง' },
};

export const spend: Options = {
  lessThan50: { en: 'Less than 50 THB', th: 'น้อยกว่า 50 บาทต่อคน' },
  THB_51_100: { en: '51 - 100 THB', th: '51 - 100 บาทต่อคน' },
  THB_101_150: { en: '101 - 150 THB', th: '101 - 150 บาทต่อคน' },
  THB_151_300: { en: '151 - 300 THB', th: '151 - 300 บาทต่อคน' },
  THB_301_500: { en: '301 – 500 THB', th: '301 - 500 บาทต่อคน' },
  THB_501_800: { en: '501 - 800 THB', th: '501 - 800 บาทต่อคน' },
  THB_801_1000: { en: '801 - 1,000 THB', th: '801 - 1,000 บาทต่อคน' },
  THB_1001_3000: { en: '1,001 – 3,000 THB', th: '1,001 – 3,000 บาทต่อคน' },
  moreThan_3000: { en: 'more than 3,000 THB', th: 'มากกว่า 3,000 บาทต่อคน' },
};

export const streetFoodSpend: Options = {
  lessThan50: { en: 'Less than 50 THB', th: 'น้อยกว่า 50 บาทต่อคน' },
  THB_51_100: { en: '51 - 100 THB', th: '51 - 100 บาทต่อคน' },
  THB_101_150: { en: '101 - 150 THB', th: '101 - 150 บาทต่อคน' },
  moreThan_150: { en: 'more than 150 THB', th: 'มากกว่า 150 บาทต่อคน' },
};

export const stars: Options = {
  rating1_2: { en: '1-2 stars', th: '1-2 ดาว' },
  rating3: { en: '3 stars', th: '3 ดาว' },
  rating4_5: { en: '4-5 stars', th: '4-5 ดาว' },
};
