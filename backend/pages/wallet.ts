import { page } from './layout';
import { markup } from './markup';

/** Stands for the wallet app. Its link names no language, so the page speaks both. */
export const walletPages = page('/sites/wallet', () => ({
  title: 'Wallet / วอลเล็ต',
  body: markup`
    <h1>Wallet / วอลเล็ต</h1>
    <h2 lang="en">Finish your pay-later application here</h2>
    <p lang="en">This is a sample page. For a real customer this link opens the wallet app. You can close it and return to the shop.</p>
    <h2>สมัครบริการซื้อก่อน จ่ายทีหลังต่อได้ที่นี่</h2>
    <p>นี่คือหน้าตัวอย่าง สำหรับลูกค้าจริง ลิงก์นี้จะเปิดแอปวอลเล็ต คุณสามารถปิดหน้านี้แล้วกลับไปที่ร้านได้</p>`,
}));
