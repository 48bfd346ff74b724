export * from './account';
export * from './arrows';
export * from './commerce';
export * from './controls';
export * from './delivery';
export * from './feedback';
export * from './status';
export * from './tabs';
