/** Opens the inbox of the device's mail app. False when there is none. */
export type OpenMailApp = () => Promise<boolean>;
