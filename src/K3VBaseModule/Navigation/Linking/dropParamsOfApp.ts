/** The page that a screen frames, who the user is, and what has led to the screen. */
const OF_APP =
  /^(?:url|urlToLoad|storeHost|verified|guestUser|(?:is|from|show|hide|bypass)[A-Z]\w*)$/;

/**
 * Takes out what only the app may tell a screen: anybody can write an address. It needs the
 * parameters as the navigator has read them, since an address has many spellings.
 */
export function dropParamsOfApp(params: object = {}): void {
  for (const name of Object.keys(params)) {
    if (OF_APP.test(name)) Reflect.deleteProperty(params, name);
  }
}
