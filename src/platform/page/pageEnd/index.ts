/** A phone's app is no page that could be left. */
export const untilPageStays = async () => {};
