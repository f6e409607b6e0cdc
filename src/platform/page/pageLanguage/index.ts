/** Tells the web page that holds the app its language, as "fr" or "zh-hant". */
export function setPageLanguage(_code: string) {}
