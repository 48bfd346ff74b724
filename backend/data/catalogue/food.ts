/** A part of the catalogue. `outline.ts` explains the format. */
export const food = `
# Fresh food | อาหารสด
## Vegetables | ผัก
### Leafy greens | ผักใบ
doi | Morning Glory | ผักบุ้งจีน | leaves #4C9F38 | 500 g=29, 1 kg=52 | chilled best
doi | Chinese Kale | คะน้า | leaves #2F7D4F | 500 g=35, 1 kg=59<65 | chilled
doi | Holy Basil | ใบกะเพรา | leaves #3E7B2E | 200 g=22 | chilled ultrafresh
doi | Coriander | ผักชี | leaves #66B547 | 300 g=45 | chilled soldout
doi | Cabbage | กะหล่ำปลี | head #9CCC65 | 2 kg=58 | weighed piece
doi | Iceberg Lettuce | ผักกาดแก้ว | head #B5DB7B | 1 kg=79 | weighed chilled
doi | Sweet Basil | ใบโหระพา | leaves #4A9440 | 200 g=22 | chilled
doi | Spring Onion | ต้นหอม | leaves #5BAE4A | 300 g=35, 1 kg=99 | chilled
doi | Chinese Cabbage | ผักกาดขาว | head #CBE29A | 2 kg=64<72 | weighed piece
### Roots and bulbs | ผักหัว
doi | Carrot | แครอท | taper #F57C1F | 1 kg=32, 5 kg=145 | best
doi | Potato | มันฝรั่ง | oval #D2A86A | 1 kg=45, 5 kg=199<215
doi | Onion | หอมหัวใหญ่ | bulb #D99A46 | 1 kg=39, 5 kg=175
doi | Shallot | หอมแดง | bulb #A8436B | 500 g=49
doi | Garlic | กระเทียม | bulb #E8DFCF | 500 g=55, 1 kg=99
doi | Sweet Potato | มันหวาน | oval #9C4463 | 1 kg=59
doi | White Radish | หัวไชเท้า | taper #ECE8DA | 1 kg=29 | weighed
### Cooking vegetables | ผักปรุงอาหาร
doi | Tomato | มะเขือเทศ | round #E53928 | 1 kg=42 | weighed
doi | Red Chilli | พริกจินดาแดง | taper #D3221C | 250 g=35, 1 kg=119<135 | chilled
doi | Lime | มะนาวแป้น | round #7CB930 | 1 kg=69, 3 kg=195 | best
doi | Shiitake Mushroom | เห็ดหอมสด | mushroom #80563A | 300 g=65 | chilled new
doi | Green Chilli | พริกเขียว | taper #4C9A2E | 250 g=29, 1 kg=99 | chilled
doi | Thai Aubergine | มะเขือเปราะ | round #A9CF86 | 500 g=29
doi | King Oyster Mushroom | เห็ดออรินจิ | mushroom #B99B76 | 500 g=59 | chilled
## Fruit | ผลไม้
### Thai fruit | ผลไม้ไทย
doi | Nam Dok Mai Mango | มะม่วงน้ำดอกไม้ | oval #F7C331 | 1 kg=89<109 | weighed piece best
doi | Green Papaya | มะละกอดิบ | oval #5C9E3C | 2 kg=56 | weighed piece
doi | Pomelo | ส้มโอขาวน้ำผึ้ง | round #AFCB4B | 2 kg=150 | weighed piece
doi | Mangosteen Gift Crate | มังคุดคัดพิเศษยกลัง | round #5E2750 | 5 kg=590 | preorder
doi | Guava | ฝรั่งกิมจู | round #A6CE5E | 1 kg=49 | weighed
doi | Tangerine | ส้มสายน้ำผึ้ง | round #F2A31F | 1 kg=69, 5 kg=319
### Imported fruit | ผลไม้นำเข้า
tovak | Red Apple | แอปเปิลแดง | round #C62335 | 1 kg=95, 3 kg=269 | chilled
tovak | Navel Orange | ส้มนาเวล | round #FB9216 | 1 kg=85<99 | weighed
tovak | Lemon | เลมอน | oval #F9DC35 | 500 g=69 | chilled
tovak | Avocado | อะโวคาโด | oval #3B5A28 | 1 kg=189 | chilled scarce
## Meat | เนื้อสัตว์
### Pork | เนื้อหมู
thung | Minced Pork | หมูบด | mince #E8908F | 1 kg=129, 3 kg=372 | weighed chilled best
thung | Pork Belly | หมูสามชั้น | meat #EBA19B | 1 kg=185<205 | weighed chilled upcharge
thung | Pork Collar | สันคอหมู | meat #DC7478 | 2 kg=358 | weighed chilled piece
thung | Pork Spare Ribs | ซี่โครงหมู | meat #D76F6C | 1 kg=159 | weighed chilled
thung | Pork Loin | หมูสันนอก | meat #E59A98 | 2 kg=298 | weighed chilled piece
thung | Smoked Bacon | เบคอนรมควัน | meat #C75B56 | 500 g=135, 1 kg=249<275 | chilled
### Chicken | เนื้อไก่
thung | Skinless Chicken Breast | อกไก่ลอกหนัง | meat #F5BFA8 | 1 kg=85, 3 kg=243 | weighed chilled best
thung | Chicken Drumsticks | น่องไก่ | meat #F1B497 | 1 kg=72<82 | weighed chilled
thung | Chicken Mid Wings | ปีกกลางไก่ | meat #F3C4A0 | 1 kg=149 | weighed chilled
thung | Boneless Chicken Thigh | สะโพกไก่เลาะกระดูก | meat #EDA992 | 1 kg=95, 3 kg=276 | weighed chilled
thung | Minced Chicken | ไก่บด | mince #F2B8A4 | 1 kg=79 | weighed chilled
### Beef | เนื้อวัว
thung | Beef Striploin | เนื้อสันนอก | meat #B3303A | 2 kg=980 | weighed chilled piece upcharge
thung | Beef Shank | เนื้อน่องลาย | meat #A22B35 | 1 kg=289 | weighed chilled
thung | Dry-aged Ribeye for Steakhouses and Hotel Buffets | เนื้อริบอายดรายเอจสำหรับร้านสเต๊กและบุฟเฟต์โรงแรม | meat #96212E | 3 kg=4290 | chilled preorder
thung | Minced Beef | เนื้อวัวบด | mince #BC444A | 1 kg=259 | weighed chilled
## Seafood | อาหารทะเล
### Fish | ปลา
khluen | Sea Bass | ปลากะพงขาว | fish #8FA6B2 | 1 kg=189 | weighed chilled piece ultrafresh
khluen | Red Tilapia | ปลาทับทิม | fish #EE8B7A | 1 kg=109<125 | weighed chilled piece
khluen | Whole Salmon | ปลาแซลมอนทั้งตัว | fish #6C8496 | 5 kg=2195 | weighed chilled piece best
khluen | Short Mackerel | ปลาทูสด | fish #5F8FA3 | 1 kg=135 | weighed chilled
khluen | Nile Tilapia | ปลานิล | fish #77827D | 1 kg=79 | weighed chilled piece
### Prawns | กุ้ง
khluen | White Prawns | กุ้งขาว | prawn #F0A188 | 1 kg=239<269 | weighed chilled ultrafresh best
khluen | River Prawns | กุ้งแม่น้ำ | prawn #6F93B5 | 1 kg=590 | weighed chilled scarce
khluen | Black Tiger Prawns | กุ้งกุลาดำ | prawn #5E7470 | 1 kg=459 | weighed chilled

# Dairy, eggs and frozen | นม ไข่ และอาหารแช่แข็ง
## Dairy | ผลิตภัณฑ์นม
### Milk and cream | นมและครีม
meadow | Fresh Milk | นมสดพาสเจอร์ไรส์ | jug #2F7FD1 | 2 L=96, 5 L=229 | chilled best sponsored
meadow | UHT Milk | นมยูเอชที | carton #3D8EDB | 1 L=46, 1 L x 12=519<549
meadow | Barista Oat Drink | นมข้าวโอ๊ตบาริสต้า | carton #C9A56A | 1 L=95, 1 L x 6=540 | new
meadow | Whipping Cream | วิปปิ้งครีม | carton #E2668A | 1 L=179 | chilled
meadow | Condensed Milk | นมข้นหวาน | tin #D9392F | 380 g=26, 380 g x 48=1169
meadow | Evaporated Milk | นมข้นจืด | tin #2F8F6B | 385 g=24, 385 g x 48=1079
meadow | Soy Milk | นมถั่วเหลือง | carton #8DB548 | 1 L=39, 250 ml x 24=235
### Butter and cheese | เนยและชีส
meadow | Unsalted Butter | เนยจืด | box #EFC23E | 500 g=189, 2 kg=699<759 | chilled
meadow | Shredded Mozzarella | มอสซาเรลลาชีสขูด | pouch #3E9B57 | 500 g=179, 2 kg=649 | chilled
meadow | Cream Cheese | ครีมชีส | tub #6FA8DC | 1 kg=315 | chilled
meadow | Plain Yoghurt | โยเกิร์ตรสธรรมชาติ | tub #4DB6AC | 1 kg=109 | chilled
meadow | Cheddar Slices | เชดดาร์ชีสแผ่น | box #F09A24 | 250 g=115, 1 kg=385 | chilled
meadow | Salted Butter | เนยเค็ม | box #4F8FCB | 500 g=185 | chilled
## Eggs | ไข่
### Hen and duck eggs | ไข่ไก่และไข่เป็ด
thung | Hen Eggs No. 2 | ไข่ไก่ เบอร์ 2 | eggs #DDA26B | 30 pcs=129<139, 90 pcs=379 | best upcharge
thung | Hen Eggs No. 0 | ไข่ไก่ เบอร์ 0 | eggs #D3935A | 30 pcs=155
thung | Duck Eggs | ไข่เป็ด | eggs #E6EBE2 | 30 pcs=165
## Frozen food | อาหารแช่แข็ง
### Ready to cook | พร้อมปรุง
tovak | French Fries | เฟรนช์ฟรายส์ | pouch #E9A820 | 1 kg=79, 2 kg=145<165 | frozen best
thung | Chicken Nuggets | นักเก็ตไก่ | pouch #E26A22 | 1 kg=139 | frozen
khluen | Dory Fillets | เนื้อปลาดอร์รี่ | pouch #2C8FC9 | 1 kg=89, 1 kg x 10=850 | frozen
khluen | Squid Rings | ปลาหมึกหั่นวง | pouch #5965B8 | 1 kg=175 | frozen
tovak | Mixed Vegetables | ผักรวม | pouch #5BA646 | 1 kg=62 | frozen
thung | Pork Balls | ลูกชิ้นหมู | pouch #D4607A | 1 kg=129 | frozen
khluen | Prawn Wontons | เกี๊ยวกุ้ง | pouch #E8793F | 600 g=199<229 | frozen
ovenly | Butter Croissants | ครัวซองต์เนยสด | box #D59A3F | 60 g x 12=229, 60 g x 48=849 | frozen new
### Ice cream | ไอศกรีม
meadow | Vanilla Ice Cream | ไอศกรีมวานิลลา | tub #E8C872 | 3 kg=329 | frozen
meadow | Chocolate Ice Cream | ไอศกรีมช็อกโกแลต | tub #6B4030 | 3 kg=329 | frozen
meadow | Coconut Ice Cream | ไอศกรีมกะทิ | tub #79B78A | 3 kg=299<339 | frozen new

# Dry groceries | อาหารแห้ง
## Rice and noodles | ข้าวและเส้น
### Rice | ข้าวสาร
ruang | Jasmine Rice | ข้าวหอมมะลิ | sack #C9962B | 1 kg=49, 5 kg=195<225, 15 kg=565 | best sponsored
ruang | Jasmine Rice for Restaurants | ข้าวหอมมะลิสำหรับร้านอาหาร | sack #B03A2E | 48 kg=1590
ruang | White Rice | ข้าวขาว | sack #3F8F4E | 5 kg=125, 15 kg=359
ruang | Sticky Rice | ข้าวเหนียวเขี้ยวงู | sack #2E6DB4 | 1 kg=45, 5 kg=189
ruang | Riceberry | ข้าวไรซ์เบอร์รี่ | sack #5D2E6B | 1 kg=75
ruang | Brown Jasmine Rice | ข้าวกล้องหอมมะลิ | sack #8A5F34 | 1 kg=59, 5 kg=255
ruang | Japanese Rice | ข้าวญี่ปุ่น | sack #CF5468 | 2 kg=129, 5 kg=299
### Noodles and pasta | เส้นและพาสต้า
sen | Tom Yum Instant Noodles | บะหมี่กึ่งสำเร็จรูปรสต้มยำ | pouch #E4501E | 60 g x 10=62, 60 g x 30=175<189 | best
sen | Rice Vermicelli | เส้นหมี่ | pouch #3F9C8F | 500 g=39
sen | Glass Noodles | วุ้นเส้น | pouch #D9669A | 500 g=72
solvira | Spaghetti | สปาเกตตี | box #1F4E96 | 500 g=55, 3 kg=289
sen | Pad Thai Noodles | เส้นจันท์ | pouch #E8A02A | 1 kg=65
sen | Minced Pork Instant Noodles | บะหมี่กึ่งสำเร็จรูปรสหมูสับ | pouch #D9AE2B | 60 g x 10=62, 60 g x 30=175
solvira | Penne | เพนเน | box #2B7A4B | 500 g=55
## Cooking essentials | เครื่องปรุง
### Oil | น้ำมัน
tovak | Palm Oil | น้ำมันปาล์ม | bottle #F0B41C | 1 L=48, 1 L x 12=559<588 | best upcharge
tovak | Soybean Oil | น้ำมันถั่วเหลือง | jug #E9BE3A | 2 L=119, 5 L=289
ruang | Rice Bran Oil | น้ำมันรำข้าว | bottle #DB9F22 | 1 L=79
solvira | Extra Virgin Olive Oil | น้ำมันมะกอกเอ็กซ์ตร้าเวอร์จิน | flask #66761F | 500 ml=259, 1 L=449<520
tovak | Sunflower Oil | น้ำมันดอกทานตะวัน | bottle #F4CB3F | 1 L=85, 1 L x 12=979
lamai | Sesame Oil | น้ำมันงา | flask #A85F1C | 630 ml=159
### Sauces | ซอส
lamai | Fish Sauce | น้ำปลาแท้ | flask #9A4A17 | 700 ml=32, 700 ml x 12=365 | best
lamai | Oyster Sauce | ซอสหอยนางรม | flask #4A2A1A | 600 ml=49, 600 ml x 12=559 | sponsored
lamai | Light Soy Sauce | ซีอิ๊วขาว | flask #36211A | 700 ml=45
lamai | Sweet Chilli Sauce | น้ำจิ้มไก่ | bottle #E0481C | 980 g=59<69
tovak | Tomato Ketchup | ซอสมะเขือเทศ | jug #C9241C | 2 kg=95, 5 kg=205
tovak | Mayonnaise | มายองเนส | jar #EBD9A0 | 1 kg=109
lamai | Dark Soy Sauce | ซีอิ๊วดำ | flask #221613 | 940 g=52
lamai | Hot Chilli Sauce | ซอสพริก | bottle #E8611F | 680 g=45, 680 g x 12=509
lamai | Sukiyaki Sauce | น้ำจิ้มสุกี้ | bottle #BE3A22 | 800 g=69
tovak | Distilled Vinegar | น้ำส้มสายชูกลั่น | jug #C5DCE3 | 4.5 L=89
### Pastes and seasoning | พริกแกงและเครื่องเทศ
lamai | Green Curry Paste | พริกแกงเขียวหวาน | tub #5C9435 | 400 g=55, 1 kg=119
lamai | Red Curry Paste | พริกแกงเผ็ด | tub #BD3420 | 400 g=55, 1 kg=119
lamai | Roasted Chilli Paste | น้ำพริกเผา | jar #852317 | 900 g=129
lamai | Coconut Milk | กะทิ | carton #38995B | 1 L=75<85, 1 L x 12=869 | best
tovak | Ground White Pepper | พริกไทยขาวป่น | jar #CDBB9B | 500 g=215
tovak | Iodised Salt | เกลือเสริมไอโอดีน | pouch #4A9BD9 | 1 kg=14
lamai | Massaman Curry Paste | พริกแกงมัสมั่น | tub #99501F | 400 g=59, 1 kg=129
lamai | Tom Yum Paste | เครื่องต้มยำ | jar #D5501F | 900 g=135<149
lamai | Chicken Stock Powder | ผงปรุงรสไก่ | pouch #E9B421 | 800 g=89, 1.5 kg=159
lamai | Shrimp Paste | กะปิ | tub #7B5162 | 400 g=65
## Baking and tins | เบเกอรี่และอาหารกระป๋อง
### Flour and sugar | แป้งและน้ำตาล
ovenly | All-purpose Flour | แป้งสาลีอเนกประสงค์ | sack #D9822B | 1 kg=39, 10 kg=355
ovenly | Bread Flour | แป้งขนมปัง | sack #94512A | 1 kg=45
tovak | White Sugar | น้ำตาลทรายขาว | sack #2F8FBF | 1 kg=28, 1 kg x 25=675 | best upcharge
ovenly | Cocoa Powder | ผงโกโก้ | pouch #5A3425 | 500 g=189<219
ovenly | Instant Yeast | ยีสต์ผง | box #D6402F | 500 g=115 | soldout
ovenly | Cake Flour | แป้งเค้ก | sack #D8678F | 1 kg=47
ovenly | Tapioca Starch | แป้งมันสำปะหลัง | pouch #3F8FB5 | 500 g=22, 1 kg=39
lamai | Palm Sugar | น้ำตาลมะพร้าว | tub #C58B3F | 1 kg=69
ovenly | Breadcrumbs | เกล็ดขนมปัง | pouch #DF8F2B | 1 kg=79
### Tinned food | อาหารกระป๋อง
khluen | Tuna in Brine | ทูน่าในน้ำเกลือ | tin #1F78B8 | 165 g x 4=135, 1.8 kg=379
khluen | Sardines in Tomato Sauce | ปลาซาร์ดีนในซอสมะเขือเทศ | tin #CF3327 | 155 g x 10=169
solvira | Peeled Tomatoes | มะเขือเทศปอกเปลือก | tin #C22A20 | 2.5 kg=159
tovak | Sweet Corn | ข้าวโพดหวาน | tin #E8B81F | 425 g=35 | withdrawn
doi | Lychees in Syrup | ลิ้นจี่ในน้ำเชื่อม | tin #DB5A7C | 565 g=69
doi | Pineapple Rings | สับปะรดแว่นในน้ำเชื่อม | tin #E5B520 | 565 g=49, 3 kg=199

# Snacks | ขนมขบเคี้ยว
## Savoury snacks | ขนมรสเค็ม
### Crisps and nuts | มันฝรั่งทอดและถั่ว
krob | Salted Potato Crisps | มันฝรั่งทอดรสเกลือ | pouch #F0B91E | 48 g x 6=105, 160 g=55
krob | Crispy Seaweed | สาหร่ายทอดกรอบ | pouch #2E7D4B | 32 g x 6=189<210 | new
krob | Roasted Cashews | เม็ดมะม่วงหิมพานต์อบ | jar #D9A760 | 400 g=219, 800 g=399
krob | Prawn Crackers | ข้าวเกรียบกุ้ง | pouch #E2553A | 60 g x 6=99
krob | Salted Peanuts | ถั่วลิสงอบเกลือ | pouch #2F62AD | 160 g=35, 1 kg=159
## Sweet snacks | ขนมหวาน
### Biscuits and sweets | บิสกิตและลูกอม
ovenly | Butter Cookies | คุกกี้เนย | tin #22499A | 454 g=139<159
krob | Chocolate Wafers | เวเฟอร์ช็อกโกแลต | box #6B3B2A | 25 g x 24=99
krob | Mint Sweets | ลูกอมรสมินต์ | jar #45BFA5 | 300 pcs=125
krob | Dried Mango | มะม่วงอบแห้ง | pouch #F3A91E | 200 g=119
ovenly | Cream Crackers | ครีมแครกเกอร์ | box #CC3B30 | 400 g=59
`;
