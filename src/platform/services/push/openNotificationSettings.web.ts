/** A page can't open its browser's settings. */
export async function openNotificationSettings(): Promise<void> {}
