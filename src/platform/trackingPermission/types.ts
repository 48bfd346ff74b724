/** "unavailable": the system has no prompt for tracking. */
export type TrackingStatus = 'authorized' | 'denied' | 'not-determined' | 'unavailable';

export type TrackingPermission = {
  /** Does not ask the user. */
  getStatus(): Promise<TrackingStatus>;
  request(): Promise<TrackingStatus>;
};
