/** Whether the web page that holds the app declares itself dark. */
export const isDarkPage = () => false;
