export const partnerlogos = {
  label: {
    partnerlogos: 'เลือกซื้อตามแบรนด์',
  },
};
