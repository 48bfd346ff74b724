import { useEffect, useEffectEvent } from 'react';
import { element } from '../element';
import { sampleOrigin } from '../host';
import type { CreateFragment, WalletOutcome, WalletViewProps } from './types';

const look = {
  frame:
    'box-sizing:border-box;width:310px;padding:24px 20px 12px;border:0;border-top:6px solid #FF8F00;border-radius:14px;color:#212124;text-align:center;font:14px/1.6 NotoSansThai-Regular,sans-serif;box-shadow:0 8px 32px #0004;outline:0',
  title: 'margin:0;font:17px/1.6 NotoSansThai-SemiBold,sans-serif',
  number: 'margin:8px 0;font:22px NotoSansThai-SemiBold,sans-serif',
  note: 'margin:0 0 16px;color:#6B6B6B;white-space:pre-line',
  button:
    'width:100%;min-height:44px;margin-bottom:4px;border:0;border-radius:8px;font:15px NotoSansThai-SemiBold,sans-serif;cursor:pointer',
};

/** The sample wallet rejects a national ID that is empty or all zeros, and accepts all others. */
const linkOutcome = (nationalId = ''): WalletOutcome =>
  /^0*$/.test(nationalId) ? { onError: 'SDK0401:Unknown customer' } : { authCode: `code-${Date.now()}` };

/**
 * Asks the customer whether to link the wallet. The wallet does not know the app's language, so the dialog uses English and
 * Thai. Returns a function that closes the dialog.
 */
function askToLink(mobileNumber: string, answer: (isAgreed: boolean) => void) {
  const button = (text: string, colours: string, isAgreed: boolean) =>
    Object.assign(element('button', `${look.button};${colours}`, text), { onclick: () => answer(isAgreed) });
  const frame = element(
    'dialog',
    look.frame,
    element('h2', look.title, 'Sample wallet / วอลเล็ตตัวอย่าง'),
    element('p', look.number, mobileNumber),
    element('p', look.note, 'Link this wallet to your account?\nเชื่อมต่อวอลเล็ตนี้กับบัญชีของคุณไหม'),
    button('Link / เชื่อมต่อ', 'background:#FF8F00;color:#212124', true),
    button('Cancel / ยกเลิก', 'background:none;color:#6B6B6B', false),
  );
  frame.oncancel = () => answer(false);
  document.body.append(frame);
  frame.showModal();
  return () => frame.remove();
}

/**
 * Replaces the wallet's native view in the browser. Without `tmnAccessToken`, it asks the customer to link the wallet. With a
 * token, it reports the URL of the sample's barcode page.
 */
export function NativeTmnViewManager({
  tovakId,
  tmnAccessToken,
  tmnMobileNumber = '',
  onChange,
}: WalletViewProps) {
  const report = useEffectEvent((nativeEvent: WalletOutcome) => onChange({ nativeEvent }));
  useEffect(() => {
    if (tmnAccessToken) return report({ barcodeUrl: `${sampleOrigin}/sites/wallet/tmn-barcode` });
    return askToLink(tmnMobileNumber, (isAgreed) => report(isAgreed ? linkOutcome(tovakId) : {}));
  }, [tovakId, tmnAccessToken, tmnMobileNumber]);
  return null;
}

export const createFragment: CreateFragment = () => undefined;
