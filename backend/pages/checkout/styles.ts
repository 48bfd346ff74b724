import { Markup, markup } from '../markup';

const CSS = `
body.till { padding: 0; background: #f5f5f6; font-size: 15px; }
.till form { display: flex; flex-direction: column; min-height: 100vh; }
.till section { margin-bottom: 8px; padding: 16px; background: #fff; }
.till h1 { margin: 0; font-size: 18px; }
.till h2 { margin: 0 0 10px; font-size: 16px; }
.till p { margin: 0; }
.till small { font-size: 13px; }
.till label { margin: 0; font-size: inherit; font-weight: 400; cursor: pointer; }
.till input[type=radio] { flex: none; width: 20px; height: 20px; margin: 0; accent-color: #f22643; }
.till select { width: 100%; height: 48px; margin-top: 8px; padding: 0 12px; border: 1px solid #c7c7c7; border-radius: 8px; background: #fff; font: inherit; text-overflow: ellipsis; }
.row { display: flex; align-items: center; gap: 12px; }
.row > div { flex: 1; min-width: 0; }
.row > svg { flex: none; width: 24px; height: 24px; fill: none; stroke: #606060; stroke-width: 1.6; stroke-linecap: round; stroke-linejoin: round; }
.place { align-items: flex-start; }
.place > svg { stroke: #f22643; }
.chips { display: grid; grid-template-columns: repeat(3, 1fr); gap: 8px; }
.chips.hours { display: none; grid-template-columns: 1fr 1fr; margin-top: 8px; }
.chips.hours:has(:checked) { display: grid; }
.chips label { position: relative; padding: 8px 2px; border: 1px solid #dcdcdc; border-radius: 8px; text-align: center; }
.till .chips input { position: absolute; inset: 0; width: 100%; height: 100%; opacity: 0; }
.chips label:has(:checked) { border-color: #f22643; background: #fff5f6; color: #d21e3a; font-weight: 600; }
.chips label:has(:focus-visible) { outline: 2px solid #212124; }
.till label.way { padding: 12px 0; border-top: 1px solid #eee; }
.till h2 + label.way { padding-top: 2px; border: 0; }
.item { padding: 6px 0; }
.item img { flex: none; width: 52px; height: 52px; border: 1px solid #eee; border-radius: 8px; object-fit: contain; }
.item div { font-size: 14px; line-height: 1.45; }
.till .shop { margin-top: 10px; font-weight: 600; }
.sum { display: flex; justify-content: space-between; gap: 12px; padding: 3px 0; color: #606060; }
.sum.all { margin-top: 8px; padding-top: 10px; border-top: 1px solid #eee; color: inherit; font-size: 17px; font-weight: 600; }
.amount { white-space: nowrap; }
.good { color: #14804a; }
.till .note { margin-top: 10px; padding: 8px 12px; border-radius: 8px; background: #fff7e0; color: #6b4e00; font-size: 13px; }
.till .link { width: auto; min-height: 32px; margin: 0 0 0 36px; padding: 0; border: 0; background: none; color: #d21e3a; font-size: 14px; }
.till nav { display: flex; gap: 8px; padding: 0 16px 16px; }
.till nav button { min-height: 40px; margin: 0; background: #fff; font-size: 14px; }
.till footer { position: sticky; bottom: 0; margin-top: auto; padding: 12px 16px; background: #fff; box-shadow: 0 -2px 10px #00000014; }
.till footer button { width: auto; min-width: 52%; margin: 0; }
.till footer .row > button:only-child { width: 100%; }
.till footer strong { font-size: 19px; line-height: 1.2; }
.till footer [role=alert] { margin: 0 0 12px; }
.till header { padding: 8px 16px; border-bottom: 1px solid #eee; background: #fff; }
.till header button { width: 40px; min-height: 40px; margin: 0 -8px 0 0; padding: 0; border: 0; background: none; color: inherit; font-size: 26px; font-weight: 400; }
.due { text-align: center; }
.due strong { font-size: 30px; }
.plastic { display: grid; flex: none; place-items: end; width: 46px; height: 30px; padding: 3px 5px; border-radius: 5px; background: linear-gradient(135deg, hsl(var(--hue) 60% 28%), hsl(var(--hue) 60% 48%)); }
.plastic::after { content: ''; width: 14px; height: 8px; border-radius: 4px; background: #fffb; }
.till .aside { margin: 8px 16px 16px; }
`;

export const TILL_STYLES = markup`<style>${new Markup(CSS)}</style>`;

const PATHS = {
  pin: 'M12 21s7-6.2 7-11.5a7 7 0 0 0-14 0C5 14.8 12 21 12 21ZM9.5 9.5a2.5 2.5 0 1 0 5 0 2.5 2.5 0 0 0-5 0',
  card: 'M3 5.5h18v13H3zM3 10h18M6.5 15h4',
  months: 'M4 6h16v14H4zM4 10.5h16M8.5 3.5v4M15.5 3.5v4M8.5 15h1M14.5 15h1',
  code: 'M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM14 14h2.5v2.5H20V20h-6z',
  wallet: 'M4 7v12h16V8H5.5a1.5 1.5 0 0 1 0-3H17v3M16 13.5h1',
  cash: 'M2.5 7h19v10h-19zM10 12a2 2 0 1 0 4 0 2 2 0 0 0-4 0M6 12h.5M17.5 12h.5',
  lock: 'M5.5 10.5h13V20h-13zM8.5 10.5V8a3.5 3.5 0 0 1 7 0v2.5',
};

export const icon = (name: keyof typeof PATHS) =>
  markup`<svg viewBox="0 0 24 24" aria-hidden="true"><path d="${PATHS[name]}"/></svg>`;
