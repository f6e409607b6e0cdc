/**
 * Opens the system's share sheet, and tells whether there is one. Fails when the person closes it.
 */
export type ShareText = (message: string) => Promise<boolean>;
