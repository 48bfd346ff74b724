/** "unavailable" on systems that have no such prompt. */
export type TrackingStatus = 'authorized' | 'denied' | 'not-determined' | 'unavailable';

export type TrackingPermission = {
  /** Never asks the user. */
  getStatus(): Promise<TrackingStatus>;
  request(): Promise<TrackingStatus>;
};
