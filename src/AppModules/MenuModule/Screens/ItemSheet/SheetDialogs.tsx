import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { AllergyInstructionModal } from '../../Components/ItemSheet/AllergyInstructionModal';
import { getMenuItemInstructionCharLength } from '../../Utils/storeRules';
import type { Sheet } from './useItemSheet';

/** What opens over the sheet: the note's editor, and the question before a group order ends. */
export function SheetDialogs({ note, add, isEditing }: Pick<Sheet, 'note' | 'add' | 'isEditing'>) {
  const texts = useTexts();
  const takeaway = useAppSelector(selectStoreConfigResponse);
  return (
    <>
      <AllergyInstructionModal
        isVisible={note.isOpen}
        isFromItemInstruction
        ismobileBottomPosition={false}
        updateButtonTitle={texts.UPDATE}
        cancelButtonTitle={texts.CANCEL}
        maxLength={getMenuItemInstructionCharLength(takeaway)}
        businessType={takeaway?.businessType}
        allergyInfo={note.note}
        onCancel={note.close}
        onCloseHandler={note.close}
        onSubmit={(text = '') => note.change(text, isEditing ? add.saveNote : undefined)}
      />
      <K3VModal
        isVisible={add.isPromptOpen}
        title=""
        description={texts.GO_PROMPT_MESSAGE}
        positiveButtonText={texts.OK}
        positiveButtonClicked={() => add.answerPrompt(true)}
        negativeButtonText={texts.CANCEL}
        negativeButtonClicked={() => add.answerPrompt(false)}
        requestClose={() => add.answerPrompt(false)}
      />
    </>
  );
}
