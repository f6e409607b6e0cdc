/** Phones have their code already, so nothing has to wait for a picture. */
export const isPictureAwaited = () => false;
