import JsBarcode from 'jsbarcode';
import { page } from './layout';
import { markup } from './markup';

/** A sample page in place of the wallet app. The page is in English and Thai, because its URL contains no language. */
const payLaterPage = page('/sites/wallet', () => ({
  title: 'Wallet / วอลเล็ต',
  body: markup`
    <h1>Wallet / วอลเล็ต</h1>
    <h2 lang="en">Finish your pay-later application here</h2>
    <p lang="en">This is a sample page. For a real customer this link opens the wallet app. You can close it and return to the shop.</p>
    <h2>สมัครบริการซื้อก่อน จ่ายทีหลังต่อได้ที่นี่</h2>
    <p>นี่คือหน้าตัวอย่าง สำหรับลูกค้าจริง ลิงก์นี้จะเปิดแอปวอลเล็ต คุณสามารถปิดหน้านี้แล้วกลับไปที่ร้านได้</p>`,
}));

function barsOf(code: string) {
  const drawn: { encodings?: { data: string }[] } = {};
  JsBarcode(drawn, code);
  const modules = drawn.encodings?.[0]?.data ?? '';
  const path = [...modules.matchAll(/1+/g)].map((bar) => `M${bar.index} 0h${bar[0].length}v1H${bar.index}z`);
  return markup`<svg class="bars" role="img" aria-label="Payment barcode" viewBox="-8 0 ${modules.length + 16} 1" preserveAspectRatio="none"><path d="${path.join('')}"/></svg>`;
}

/**
 * A page with a barcode for payments. The app recognises the page by "tmn" in the path and sets the screen to full brightness.
 */
const barcodePage = page('/sites/wallet/tmn-barcode', () => {
  const code = `990${Date.now()}`;
  return {
    title: 'Pay / ชำระเงิน',
    bodyClass: 'aside',
    body: markup`
      <h1>Pay / ชำระเงิน</h1>
      <p><span lang="en">Show this barcode at the till</span><br>แสดงบาร์โค้ดนี้ที่จุดชำระเงิน</p>
      ${barsOf(code)}
      <h2>${code.replace(/\d{4}(?=\d)/g, '$& ')}</h2>
      <small><span lang="en">A sample: it pays for nothing.</span><br>บาร์โค้ดตัวอย่าง ใช้ชำระเงินจริงไม่ได้</small>`,
  };
});

export const walletPages = [...payLaterPage, ...barcodePage];
