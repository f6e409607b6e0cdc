/** A phone has no page that could hold a script. */
export const loadScript = (address: string): Promise<void> =>
  Promise.reject(new Error(`No page for ${address}`));
