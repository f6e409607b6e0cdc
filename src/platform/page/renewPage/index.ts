/** Phones have no page that a server could have a newer one of. */
export const renewPage = async (_isForPress?: boolean): Promise<void> => {};

export const holdPage = () => () => {};

export const takeLostPress = () => false;
