/** Only pages have one. */
export async function register(): Promise<void> {}
