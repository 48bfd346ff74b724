export const sampleOrigin: string = 'http://localhost:8082';
