/** "denied" may still be asked for; "blocked" only the device's settings can change. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked';

/** Whether the app may know where the device is, while it is used. */
export interface LocationPermission {
  /** Never asks the user. */
  read(): Promise<PermissionStatus>;
  ask(): Promise<PermissionStatus>;
}
