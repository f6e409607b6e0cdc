/*
 * Wraps the list's search bar for cuisines, holding no text itself: the caller owns the value and
 * handles typing and clearing.
 */
import { View } from 'react-native';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/ScreenModes';
import { TakeawayListSearchBar } from './TakeawayListSearchBar';

interface CuisineSearchInputProps {
  readonly textValue: string;
  readonly handleTextChange: (text: string) => void;
  readonly placeholderText: string;
  readonly onClear: () => void;
}

/**
 * The margin of 30 applies only off the web and on a device that is not landscape; otherwise it is
 * 0.
 */
export const CuisineSearchInput = (props: CuisineSearchInputProps) => (
  <View style={{ marginVertical: isWeb() || isLandscapeDevice ? 0 : 30 }}>
    <TakeawayListSearchBar
      screenName=""
      textInputValue={props.textValue}
      onChangeText={props.handleTextChange}
      clearIconPress={props.onClear}
      placeholderText={props.placeholderText}
      removeTopMargin
    />
  </View>
);
