import { askInFrame } from '../askInFrame';

export const showPage = async (address: string, title: string) =>
  void (await askInFrame(address, title));
