/*
 * Picks the view for a list that has stayed empty, from what the store knows of the last search.
 * The cases are tried in order and the first that holds wins: a failed search, a missing place, an
 * unknown postcode, and last a search that found nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openTakeawaySearch } from '#/AppModules/AddressModule/Utils/openTakeawaySearch';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import {
  selectFailedSearch,
  selectIsPostcodeUnknown,
  selectLacksPlace,
} from '../TakeawayListSelectors';
import { retryTakeawaySearchAction } from '../TakeawaySearchActions';
import { TakeawayErrorPage } from './TakeawayErrorPage';

interface NothingFoundProps {
  readonly message?: string;
  /** In place of the page with the message, once a search has found nothing. */
  readonly children?: ReactNode;
}

/** Stands in place of what the last search should have filled, and says why it is empty. */
export function NothingFound({ message, children }: NothingFoundProps) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const hasFailed = Boolean(useAppSelector(selectFailedSearch));
  const lacksPlace = useAppSelector(selectLacksPlace);
  const isPostcodeUnknown = useAppSelector(selectIsPostcodeUnknown);
  // Failure comes first, so that its retry is offered whatever else holds.
  if (hasFailed) return <FailedView onRetry={() => dispatch(retryTakeawaySearchAction())} />;
  if (lacksPlace)
    return (
      <View style={styles.unsearched}>
        <EmptyView
          icon={FONT_ICON.MAP_FILL}
          title={texts.LOCATION_HEADLINE}
          button={{ title: texts.SELECT_ADDRESS, onPress: openTakeawaySearch }}
        />
      </View>
    );
  if (isPostcodeUnknown) return <TakeawayErrorPage message={texts.UNKNOWN_POSTCODE} />;
  // Children replace the message only here, never in the cases above. Null or undefined falls back
  // to the message, but `false` would be kept and draw nothing.
  return children ?? <TakeawayErrorPage message={message} />;
}

const styles = StyleSheet.create({ unsearched: { flexGrow: 1, minHeight: 400 } });
