/** Both tell whether the app may use the camera; only `request` asks the user. Null when the system fails to say. */
export type CameraPermission = {
  check(): Promise<boolean | null>;
  request(): Promise<boolean | null>;
};
