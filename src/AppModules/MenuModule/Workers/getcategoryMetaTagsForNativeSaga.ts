import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { put } from '#/K3VBaseModule/Store/effects';
import { CATEGORY_META_TAGS } from '../CategoryMetaTags';
import { MENU_TYPE } from '../MenuActions';
import { MenuNetwork } from '../MenuNetwork';

/** The texts with which search engines show the categories of a menu. */
export default function* getcategoryMetaTagsForNativeSaga() {
  try {
    const answer = usableRecord(yield* apiCall(MenuNetwork.getcategoryMetaTagsForNative));
    const payload = answer ?? CATEGORY_META_TAGS;
    yield* put({ type: MENU_TYPE.GET_CATEGORY_META_TAGS, payload });
  } catch {
    // The texts that are held stay.
  }
}
