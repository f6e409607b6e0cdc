/** No navigator could make the move, as when it names a screen that this user has not. */
export class NavigationFailure extends Error {}
