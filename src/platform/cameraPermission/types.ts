/**
 * Both functions return whether the app may use the camera, or null if the system reports an error. Only `request` asks the
 * user.
 */
export type CameraPermission = {
  check(): Promise<boolean | null>;
  request(): Promise<boolean | null>;
};
