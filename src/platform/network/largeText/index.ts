/** The text of an answer that may have megabytes. */
export const largeText = (answer: Response): Promise<string> => answer.text();
