import { element } from '../element';
import type { Pick, Pickers } from './types';

const choose = (accept: string, capture?: string) =>
  new Promise<Pick>((resolve) => {
    const input = Object.assign(element('input', 'display:none'), { type: 'file', accept });
    if (capture) input.setAttribute('capture', capture);

    function answer() {
      const file = input.files?.[0];
      input.remove();
      if (!file) return resolve(null);
      resolve({
        file: { uri: URL.createObjectURL(file), name: file.name, type: file.type, size: file.size },
      });
    }

    input.addEventListener('change', answer);
    input.addEventListener('cancel', answer);
    document.body.append(input);
    input.click();
  });

export const pickers: Pickers = {
  takePhoto: () => choose('image/*', 'environment'),
  pickPhoto: () => choose('image/*'),
  pickPdf: () => choose('application/pdf'),
  takeLostPhoto: async () => null,
};
