/*
 * Fetches a takeaway's photos and hygiene rating and the current offers, and puts them into state.
 * The module variable owner records whose photos and rating are held, and dropOthersInformation
 * empties both when that changes. It has to run before the requests for the new takeaway, or it
 * would wipe their answers. The two requests made by id check afterwards that their takeaway is
 * still shown and otherwise leave state alone.
 */
import type { RootState } from '#/App/rootReducer';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showUserErrorMessage } from '#/K3VBaseModule/Messages/errorLogWorkers';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { getOfferBannerHtml } from '#/K3VBaseModule/Utils/Menus';
import {
  type getHygieneRatingAction,
  type getTakeawayImageListAction,
  homeOfferBannerSuccessAction,
  hygieneRatingSuccessAction,
  imageGalleryFailedAction,
  imageGallerySuccessAction,
} from '../TakeawayDetailsActions';
import { TakeawayDetailsNetwork } from '../TakeawayDetailsNetwork';

/** Whose photos and hygiene rating are held. */
let owner: string | undefined;

/** One takeaway never shows another's photos or rating, even when its own can't be had. */
export function* dropOthersInformation(storeId: LooseNumber | undefined) {
  // Ids are compared as text, so 5 and '5' are one owner. At first owner is undefined rather than
  // the text 'undefined', so outside the customer app the first call empties both, whatever the
  // id.
  if (isCustomerApp() || owner === String(storeId)) return;
  owner = String(storeId);
  yield* put(imageGallerySuccessAction([]));
  yield* put(hygieneRatingSuccessAction({}));
}

/** By the time of the answer the user may be at another takeaway. */
const selectIsStillShown = (state: RootState, storeId: LooseNumber) =>
  isCustomerApp() || isSameId(storeId, selectStoreId(state));

export function* makeGetGalleryImageListCall({
  storeId,
}: ReturnType<typeof getTakeawayImageListAction>) {
  try {
    // Renamed because the network method has the same name as this generator.
    const { makeGetGalleryImageListCall: request } = TakeawayDetailsNetwork;
    const answer = usableRecord(yield* askForAnyone(request, { storeId }));
    // A late answer ends here without a message, as the user has moved on.
    if (!(yield* select(selectIsStillShown, storeId))) return;
    if (answer) {
      yield* put(imageGallerySuccessAction(answer.data));
      return;
    }
    yield* showUserErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  } catch (failure) {
    reportUnexpected(failure);
  }
  // Reached after an unusable answer and after an exception alike. The check is repeated because
  // the exception path skipped the one above, and a failure must not mark another takeaway's
  // gallery.
  if (yield* select(selectIsStillShown, storeId)) yield* put(imageGalleryFailedAction());
}

export function* makeGetHygieneRatingCall({ storeId }: ReturnType<typeof getHygieneRatingAction>) {
  try {
    const { makeGetHygieneRatingCall: request } = TakeawayDetailsNetwork;
    const rating = usableRecord(yield* askForAnyone(request, { storeId }));
    if (!(yield* select(selectIsStillShown, storeId))) return;
    // There is no failure action for ratings as there is for photos: without an answer the rating
    // in state stays as it was.
    if (rating) yield* put(hygieneRatingSuccessAction(rating));
    else yield* showUserErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
  } catch (failure) {
    reportUnexpected(failure);
  }
}

export function* makeGetCurrentOffersCall() {
  try {
    const answer = yield* askForAnyone(TakeawayDetailsNetwork.getCurrentOffersCall);
    yield* put(homeOfferBannerSuccessAction(getOfferBannerHtml(answer?.data ?? [])));
  } catch (failure) {
    reportUnexpected(failure);
    // A failure is stored as a success with an empty list, so state doesn't tell it from having no
    // offers.
    yield* put(homeOfferBannerSuccessAction([]));
  }
}
