/**
 * The text of an answer that may have megabytes. As a blob it is received outside of the page's own
 * thread, which `text()` keeps busy twice as long. A small answer would come later this way.
 */
export const largeText = async (answer: Response): Promise<string> => (await answer.blob()).text();
