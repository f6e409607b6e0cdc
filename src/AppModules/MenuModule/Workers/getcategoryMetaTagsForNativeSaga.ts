import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { put } from '#/K3VBaseModule/Store/effects';
import { CATEGORY_META_TAGS } from '../CategoryMetaTags';
import { getCategoryMetaTagsAction } from '../MenuActions';
import { MenuNetwork } from '../MenuNetwork';

/** The texts with which search engines show the categories of a menu. */
export function* getcategoryMetaTagsForNativeSaga() {
  try {
    const answer = usableRecord(yield* apiCall(MenuNetwork.getcategoryMetaTagsForNative));
    const payload = answer ?? CATEGORY_META_TAGS;
    yield* put(getCategoryMetaTagsAction(payload));
  } catch (failure) {
    // The texts that are held stay.
    reportUnexpected(failure);
  }
}
