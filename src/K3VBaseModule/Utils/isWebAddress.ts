/** What the configuration names may be anything; only pages of the web are shown. */
export const isWebAddress = (address: string | null | undefined): address is string =>
  /^https?:\/\//i.test(address ?? '');
