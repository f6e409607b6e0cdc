/** A phone has no page that could hold a script. */
export const loadScript = (address: string, _id?: string): Promise<void> =>
  Promise.reject(new Error(`No page for ${address}`));
