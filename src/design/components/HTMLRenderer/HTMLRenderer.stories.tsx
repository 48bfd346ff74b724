import { inLanguage, type Story } from '../../story';
import { HTMLRenderer } from '.';

const description = () =>
  inLanguage(
    `<h3>Jasmine rice</h3><p>New crop, <b>fragrant and soft</b>. See <a href="https://shop.example/recipes">recipes</a>.</p>
    <ul><li>Keep in a dry place</li><li>Close the bag after use</li></ul>
    <table><tr><th>Size</th><th>Servings</th></tr><tr><td>5 kg</td><td>60</td></tr><tr><td>15 kg</td><td>180</td></tr>
    <tr><td colspan="2">Larger sacks are delivered on a pallet; ask your store for the next free day.</td></tr></table><p>Packed in Surin.</p>`,
    `<h3>ข้าวหอมมะลิ</h3><p>ข้าวใหม่ต้นฤดู <b>หอมนุ่ม</b> ดู<a href="https://shop.example/recipes">สูตรอาหาร</a></p>
    <ul><li>เก็บในที่แห้ง</li><li>ปิดถุงให้สนิทหลังใช้</li></ul>
    <table><tr><th>ขนาด</th><th>จำนวนที่เสิร์ฟ</th></tr><tr><td>5 กก.</td><td>60</td></tr><tr><td>15 กก.</td><td>180</td></tr>
    <tr><td colspan="2">กระสอบขนาดใหญ่จัดส่งเป็นพาเลต กรุณาสอบถามวันจัดส่งที่ว่างจากสาขาของคุณ</td></tr></table><p>บรรจุที่จังหวัดสุรินทร์</p>`,
  );

const HOSTILE = `<p onclick="throw 1">Safe <a href="javascript:throw 2">bad link</a></p><script>throw 3</script>
  <table><tr><td><script>throw 4</script><img src="x" onerror="throw 5"><a href="https://shop.example/sizes">Size guide</a></td></tr></table>`;

// How long a screenshot waits until the iframe with the table is loaded.
const FRAME_LOAD_MS = 3000;

export const stories: Story[] = [
  {
    name: 'product description',
    waitMs: FRAME_LOAD_MS,
    render: () => <HTMLRenderer enableTablePlugin source={{ html: description() }} />,
  },
  {
    name: 'hostile markup',
    waitMs: FRAME_LOAD_MS,
    render: () => <HTMLRenderer enableTablePlugin source={{ html: HOSTILE }} />,
  },
];
