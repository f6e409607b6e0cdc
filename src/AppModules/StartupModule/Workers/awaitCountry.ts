import { delay, race, take } from 'typed-redux-saga';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

const LONGEST_START_MS = 10_000;

/** A site's first page can be used, and loads, before its start has told the country. */
export function* awaitCountry() {
  if (!isWeb() || (yield* select(selectS3Response))) return;
  yield* race({ known: take(TYPES_CONFIG.S3_CONFIG_SUCCESS), late: delay(LONGEST_START_MS) });
}
