export const BASE_ID = 'AK_';
export const VIEW_DISABLED = '_Disabled';
export const VIEW_SELECTED = '_Selected';

type IdPart = string | number;

/**
 * What test tools find an element by. The label that a screen reader says stays free for people.
 * On the web `class` becomes a data attribute of the page element.
 */
export function setTestId(screenName: IdPart = '', id: IdPart = '', webId?: IdPart) {
  return { testID: `${BASE_ID}${screenName}_${id}`, dataSet: { class: webId || id } };
}
