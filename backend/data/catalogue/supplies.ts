/** A part of the catalogue. `outline.ts` explains the format. */
export const supplies = `
# Drinks | เครื่องดื่ม
## Cold drinks | เครื่องดื่มเย็น
### Water | น้ำดื่ม
tharn | Drinking Water | น้ำดื่ม | bottle #8CCDF0 | 350 ml x 12=45, 600 ml x 12=49<55, 1.5 L x 6=52 | best
tharn | Mineral Water | น้ำแร่ธรรมชาติ | bottle #6BC5C9 | 500 ml x 12=89, 1.5 L x 6=95
tharn | Soda Water | โซดา | flask #A5D3DE | 325 ml x 24=189
### Soft drinks and juice | น้ำอัดลมและน้ำผลไม้
fizzo | Cola | โคล่า | can #B71C24 | 325 ml x 6=79, 325 ml x 24=299<325 | best sponsored
fizzo | Sugar-free Cola | โคล่าไม่มีน้ำตาล | can #2B2B30 | 325 ml x 24=299
fizzo | Lemon Lime Soda | น้ำอัดลมกลิ่นเลมอนไลม์ | can #3FA846 | 325 ml x 24=289
fizzo | Lychee Soda | น้ำอัดลมกลิ่นลิ้นจี่ | can #EC6A94 | 325 ml x 6=89 | new
doi | Orange Juice | น้ำส้ม | carton #F7921E | 1 L=65, 1 L x 12=739
doi | Coconut Water | น้ำมะพร้าว | carton #55B08A | 1 L=79
fizzo | Tonic Water | โทนิค | can #E5BE22 | 325 ml x 24=319
mok | Iced Green Tea | ชาเขียวพร้อมดื่ม | bottle #A9BC44 | 500 ml x 6=105, 500 ml x 24=399
doi | Apple Juice | น้ำแอปเปิล | carton #CE3A3A | 1 L=65
## Coffee and tea | กาแฟและชา
### Coffee | กาแฟ
mok | Espresso Blend Beans | เมล็ดกาแฟเอสเพรสโซเบลนด์ | pouch #3E2A22 | 250 g=149, 500 g=279, 1 kg=499<560 | best sponsored
mok | Light Roast Arabica Beans | เมล็ดกาแฟอาราบิก้าคั่วอ่อน | pouch #B5763C | 250 g=195, 1 kg=690 | new
mok | Instant Coffee | กาแฟสำเร็จรูป | jar #5B3524 | 200 g=155, 400 g=289
mok | Coffee Creamer | ครีมเทียม | pouch #D6A95B | 1 kg=105
mok | 3-in-1 Coffee | กาแฟปรุงสำเร็จ 3 อิน 1 | box #A8302A | 17 g x 60=199<225
### Tea and syrup | ชาและไซรัป
mok | Thai Tea Mix | ชาไทยปรุงสำเร็จ | pouch #E2701C | 400 g=79, 400 g x 12=899 | best
mok | Matcha Powder | ผงมัทฉะ | tin #6A9F3A | 100 g=245 | scarce
mok | Jasmine Tea Bags | ชามะลิชนิดซอง | box #3E8E6E | 100 pcs=149
fizzo | Vanilla Syrup | ไซรัปวานิลลา | flask #DDB15C | 750 ml=169
fizzo | Strawberry Syrup | ไซรัปสตรอว์เบอร์รี | flask #D62F4B | 750 ml=149<169
fizzo | Caramel Syrup | ไซรัปคาราเมล | flask #A9611E | 750 ml=169
mok | Tapioca Pearls | เม็ดไข่มุก | pouch #4B3A36 | 1 kg=69

# Alcoholic drinks | เครื่องดื่มแอลกอฮอล์
## Beer | เบียร์
### Lager and ale | ลาเกอร์และเอล
heron | Lager | เบียร์ลาเกอร์ | can #C9962B | 320 ml x 24=829, 490 ml x 12=619 | alcohol
heron | Wheat Beer | เบียร์ข้าวสาลี | flask #80481A | 620 ml x 12=789 | alcohol
## Wine and spirits | ไวน์และสุรา
### Wine | ไวน์
valdor | Shiraz | ไวน์แดงชีราซ | flask #4D1226 | 750 ml=459, 750 ml x 6=2590 | alcohol
valdor | Sauvignon Blanc | ไวน์ขาวโซวีญงบล็อง | flask #B5BE62 | 750 ml=489 | alcohol
### Spirits | สุรา
heron | Blended Whisky | วิสกี้ | flask #B5651B | 700 ml=699, 1 L=949 | alcohol
heron | White Rum | รัมขาว | flask #BFD4DB | 700 ml=429 | alcohol soldout

# Shop supplies | ของใช้ในร้าน
## Cleaning | ทำความสะอาด
### Kitchen and floor | ครัวและพื้น
wawa | Lemon Dishwashing Liquid | น้ำยาล้างจานกลิ่นมะนาว | jug #D9CC27 | 3.6 L=129<149, 10 L=339 | best sponsored
wawa | Floor Cleaner | น้ำยาถูพื้น | jug #9768C9 | 5 L=179
wawa | Kitchen Degreaser | สเปรย์ขจัดคราบมัน | spray #F08A24 | 500 ml=69, 500 ml x 6=385
wawa | Glass Cleaner | น้ำยาเช็ดกระจก | spray #38A5E0 | 500 ml=49
wawa | Surface Sanitiser | สเปรย์ฆ่าเชื้อพื้นผิว | spray #4DBB8B | 500 ml=85
wawa | Scouring Sponges | ฟองน้ำล้างจาน | pouch #4FA544 | 12 pcs=79
### Laundry and washroom | ซักผ้าและห้องน้ำ
wawa | Laundry Powder | ผงซักฟอก | box #2873C9 | 3 kg=169, 8 kg=399<449
nuan | Fabric Softener | น้ำยาปรับผ้านุ่ม | jug #EE8DB4 | 3.5 L=139
nuan | Hand Soap | สบู่เหลวล้างมือ | jug #58BFA8 | 3.8 L=189
wawa | Toilet Cleaner | น้ำยาล้างห้องน้ำ | bottle #5A4FB8 | 900 ml=45, 900 ml x 12=499
nuan | Guest Shampoo | แชมพูสำหรับโรงแรม | bottle #E9A5B8 | 30 ml x 100=390
## Paper and packaging | กระดาษและบรรจุภัณฑ์
### Tissue | กระดาษทิชชู
nuan | Toilet Tissue | กระดาษชำระ | rolls #8E6CC9 | 24 rolls=169<199, 48 rolls=325 | best
nuan | Kitchen Towels | กระดาษอเนกประสงค์ | rolls #F08C3A | 6 rolls=115
nuan | Table Napkins | กระดาษเช็ดปาก | box #62B5D9 | 500 pcs=59
### Takeaway packaging | บรรจุภัณฑ์อาหาร
packa | Paper Cups 8 oz | แก้วกระดาษ 8 ออนซ์ | cups #B98A57 | 50 pcs=65, 1000 pcs=1150
packa | Cold Cups 16 oz | แก้วน้ำเย็น 16 ออนซ์ | cups #9CCFE3 | 50 pcs=79, 1000 pcs=1390<1490
packa | Bagasse Meal Boxes | กล่องอาหารชานอ้อย | box #A9915F | 50 pcs=135 | new
packa | Cling Film | ฟิล์มถนอมอาหาร | box #3F9B62 | 300 m=219
packa | Refuse Sacks | ถุงขยะสีดำ | pouch #3A3D42 | 1 kg=55
packa | Paper Straws | หลอดกระดาษ | box #D9655B | 250 pcs=89
packa | Aluminium Foil | อะลูมิเนียมฟอยล์ | box #7C8A96 | 75 m=299
packa | Carrier Bags | ถุงหูหิ้ว | pouch #5BA8C9 | 500 g=42

# Kitchen equipment | อุปกรณ์ครัว
## Cookware | เครื่องครัว
### Pots and pans | หม้อและกระทะ
ferro | Stainless Stock Pot | หม้อสต๊อกสเตนเลส | pot #B8C2C8 | 12 L=890, 36 L=1790<2090
ferro | Enamel Casserole | หม้อเคลือบ | pot #C8402F | 5 L=1290 | new
ferro | Non-stick Frying Pan | กระทะเคลือบกันติด | pan #34393E | 24 cm=390, 30 cm=549
ferro | Carbon Steel Wok | กระทะเหล็ก | pan #55504A | 36 cm=459 | scarce
ferro | Copper Paella Pan | กระทะปาเอยาทองแดง | pan #B5693A | 80 cm=4590 | preorder
ferro | Soup Boiler | หม้อต้มซุปขนาดใหญ่ | pot #98A4AC | 100 L=6900 | bulky
## Appliances | เครื่องใช้ไฟฟ้า
### Counter appliances | เครื่องใช้ไฟฟ้าขนาดเล็ก
kelvo | Commercial Rice Cooker | หม้อหุงข้าวเชิงพาณิชย์ | pot #E4E7EA | 10 L=3290 | instalments
kelvo | Microwave Oven | เตาไมโครเวฟ | oven #CBD2D7 | 25 L=3490<3990 | instalments
kelvo | Convection Oven | เตาอบลมร้อน | oven #4A5258 | 62 L=18900 | bulky preorder instalments
### Refrigeration | ตู้แช่
kelvo | Glass-door Drinks Chiller | ตู้แช่เครื่องดื่มประตูกระจก | fridge #C8302B | 280 L=12900<14900, 420 L=18500 | bulky interestfree
kelvo | Stainless Upright Freezer | ตู้แช่แข็งสเตนเลสทรงยืน | fridge #A9B4BB | 600 L=32900 | bulky instalments
## Furniture | เฟอร์นิเจอร์
### Tables and chairs | โต๊ะและเก้าอี้
teak | Café Table | โต๊ะคาเฟ่ | table #B07C4A | 70 cm=2490, 120 cm=3890 | bulky instalments
teak | Dining Chair | เก้าอี้ร้านอาหาร | chair #9A673A | =1190<1390 | bulky
teak | Stacking Chair | เก้าอี้ซ้อนได้ | chair #2F7F6F | =459 | bulky
`;
