/*
 * Runs the removal of a line from the press on the bin to the dispatch. ask() opens the first
 * question, and confirm() closes it and either deletes the line or, if that would empty the user's
 * own group, opens a second question that ends in confirmAgain(). Both answers lead to the same
 * deleteLine call.
 */
import { useState } from 'react';
import { getName } from '#/AppModules/MenuModule/Utils/itemNames';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { SCREEN_NAME } from '../../BasketConstants';
import type { BasketLine } from '../../BasketModels';
import { VIEW_ID } from '../../BasketViewIds';
import { DeletePopUpModal } from './DeletePopUpModal';
import { deleteLine, emptiesGroup } from './deleteLine';
import { areLinesLeaving } from './editLine';
import { RenderGroupOrderPromptModal } from './RenderGroupOrderPromptModal';

interface DeleteLineProps {
  readonly line: BasketLine;
  readonly disabled: boolean;
  readonly isFromReorder: boolean;
}

/**
 * There is no left value, so the touch area isn't widened on that side.
 */
const SLOP = { top: 20, right: 50, bottom: 50 };

/** The bin of a line, with the questions that it asks. Each is mounted by its first opening. */
export function DeleteLine({ line, disabled, isFromReorder }: DeleteLineProps) {
  const store = useAppStore();
  const texts = useTexts();
  const { textGrey } = useColors();
  // Has three states: undefined until the first opening, when the modal isn't mounted at all, then
  // true or false. Closing sets false and not undefined, so the modal stays mounted and is hidden
  // through its own prop.
  const [isAsking, setIsAsking] = useState<boolean>();
  const [isPrompting, setIsPrompting] = useState<boolean>();
  const { name, second_language_name } = line;

  const tick = () =>
    makeHapticFeedback(
      selectCountryBaseFeatureGateResponse(store.getState()),
      HapticFrom.ADDON_ADDED,
    );
  function ask() {
    // While the lines are about to be replaced, a press opens no question and gives no haptic
    // feedback either.
    if (areLinesLeaving(store)) return;
    tick();
    setIsAsking(true);
  }
  function confirm() {
    tick();
    setIsAsking(false);
    // Checked at the time of the answer, as the group may have changed while the question was
    // open. With two lines left the removal goes ahead; with one, the user is asked again.
    if (emptiesGroup(store)) setIsPrompting(true);
    else deleteLine(store, line, isFromReorder);
  }
  function confirmAgain() {
    setIsPrompting(false);
    deleteLine(store, line, isFromReorder);
  }
  return (
    <>
      <K3VTouchableOpacity
        screenName={SCREEN_NAME.BASKET_SCREEN}
        id={`${VIEW_ID.DELETE_ICON}_${name}`}
        webID={VIEW_ID.DELETE_ICON}
        aria-label={`${texts.DELETE_ITEM}: ${getName(name, second_language_name)}`}
        disabled={disabled}
        hitSlop={SLOP}
        onPress={ask}
      >
        <K3VIcon icon={FONT_ICON.DELETE} size={setFont(20)} color={textGrey} />
      </K3VTouchableOpacity>
      {isAsking !== undefined && (
        <DeletePopUpModal
          line={line}
          openModal={isAsking}
          closeModal={() => setIsAsking(false)}
          onDeleteItem={confirm}
        />
      )}
      {isPrompting !== undefined && (
        <RenderGroupOrderPromptModal
          groupOrderPromptModal={isPrompting}
          proceedGroupOrderclear={confirmAgain}
          closeGroupOrderPrompt={() => setIsPrompting(false)}
        />
      )}
    </>
  );
}
