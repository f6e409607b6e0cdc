/** A phone shows such a text in a web view, apart from the app. */
export const cleanHtml = async (html: string): Promise<string> => html;
