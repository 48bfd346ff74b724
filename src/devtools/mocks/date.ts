export const DATE_MOCK = new Date('2021-09-10T12:33:37.000Z');
