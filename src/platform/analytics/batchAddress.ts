export const batchAddress = (host?: string) => `${host || 'https://api.segment.io'}/v1/b`;
