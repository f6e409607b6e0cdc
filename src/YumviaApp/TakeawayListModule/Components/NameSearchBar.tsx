import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { TakeawayListSearchBar } from './TakeawayListSearchBar';

interface NameSearchBarProps {
  readonly screenName: string;
  readonly search: {
    readonly text: string;
    readonly handleTextChanged: (typed: string) => void;
    readonly clear: () => void;
  };
}

/** Searches by name in a list of its own, from the bar above it. */
export const NameSearchBar = ({ screenName, search }: NameSearchBarProps) => (
  <TakeawayListSearchBar
    screenName={screenName}
    textInputValue={search.text}
    placeholderText={useTexts().SEARCH_FOR_TAKEAWAY}
    onChangeText={search.handleTextChanged}
    clearIconPress={search.clear}
    removeTopMargin
  />
);
