/** How a record that a screen waits for stands. It is empty only when it is loaded and there is nothing in it. */
export type Standing = 'unasked' | 'loading' | 'loaded' | 'failed';

// What is held goes on counting while it is read anew, and also when that fails.
export const whenAsked = (standing: Standing): Standing => (standing === 'loaded' ? 'loaded' : 'loading');
export const whenFailed = (standing: Standing): Standing => (standing === 'loaded' ? 'loaded' : 'failed');
