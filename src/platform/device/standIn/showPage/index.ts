import { askInBrowser } from '../askInBrowser';

/** Shows a page of the local back end until it is closed. */
export const showPage = async (address: string, _title: string) =>
  void (await askInBrowser(address));
