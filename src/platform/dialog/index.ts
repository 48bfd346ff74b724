import { element } from '../element';
import type { Dialog, DialogButton } from './types';

const look = {
  frame:
    'width:270px;padding:0;border:0;border-radius:14px;color:#212124;text-align:center;font:14px/1.5 NotoSansThai-Regular,sans-serif;box-shadow:0 8px 32px #0004',
  title: 'margin:18px 16px 4px;font:16px/1.5 NotoSansThai-SemiBold,sans-serif',
  message: 'margin:0 16px 18px;white-space:pre-line',
  row: 'display:flex;gap:1px;padding-top:1px;background:#E8E8E8',
  button:
    'flex:1;min-height:44px;border:0;background:#fff;font:16px NotoSansThai-SemiBold,sans-serif;cursor:pointer;outline-offset:-4px',
};

export const dialog: Dialog = {
  alert(title, message = '', buttons = [{ text: 'OK' }]) {
    const button = ({ text, style, onPress }: DialogButton) => {
      const node = element(
        'button',
        `${look.button};color:${style === 'cancel' ? '#6B6B6B' : '#F22643'}`,
        text,
      );
      node.onclick = () => {
        frame.close();
        onPress?.();
      };
      return node;
    };
    const frame = element(
      'dialog',
      look.frame,
      element('h2', look.title, title),
      element('p', look.message, message),
      element('div', look.row, ...buttons.map(button)),
    );
    frame.role = 'alertdialog';
    frame.onclose = () => frame.remove();
    // Keeps these events inside the dialog. Otherwise an open popover of the app would take the focus back.
    for (const event of ['keyup', 'focusin'])
      frame.addEventListener(event, (happened) => happened.stopPropagation());
    document.body.append(frame);
    frame.showModal();
  },
};
