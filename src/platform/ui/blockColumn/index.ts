/** For the content of a long column that scrolls; its children may have no outer margins. */
export const blockColumn = {};
