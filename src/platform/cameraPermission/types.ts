/** Both tell whether the app may use the camera; only `request` asks the user. */
export type CameraPermission = {
  check(): Promise<boolean>;
  request(): Promise<boolean>;
};
