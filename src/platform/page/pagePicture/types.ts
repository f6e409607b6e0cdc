/** Draws the element with that id; answers the PNG's data address. */
export type TakePagePicture = (elementId: string) => Promise<string>;
