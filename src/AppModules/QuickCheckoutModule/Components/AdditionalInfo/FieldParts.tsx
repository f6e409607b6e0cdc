import type { CustomField } from '#/AppModules/BasketModule/CustomFieldModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useAdditionalInfoStyle } from './additionalInfoStyle';

export const SCREEN = 'AdditionalInfo';

export interface FieldProps {
  readonly field: CustomField;
  /** Absent until the customer has tried to pay. */
  readonly error?: string;
}

export const keyOfField = ({ tempId, id }: CustomField): string => String(tempId ?? id);

/** The question, with a star where an answer is needed. */
export function LabelElement({ field: { label, required } }: Pick<FieldProps, 'field'>) {
  const styles = useAdditionalInfoStyle();
  return (
    <K3VText screenName={SCREEN} id="radio_label_view" style={styles.label}>
      {label}
      {required && <K3VText style={styles.star}> *</K3VText>}
    </K3VText>
  );
}

interface FieldNotesProps extends FieldProps {
  readonly kind: string;
  /** The control names the line with the error by this id. */
  readonly errorId: string;
}

/** What stands under the control: the takeaway's note, and what is wrong. */
export function FieldNotes({ field, error, kind, errorId }: FieldNotesProps) {
  const styles = useAdditionalInfoStyle();
  return (
    <>
      {field.description ? (
        <K3VText screenName={SCREEN} id={`${kind}_description`} style={styles.note}>
          {field.description}
        </K3VText>
      ) : null}
      {error ? (
        <K3VText screenName={SCREEN} id={`${kind}_error`} nativeID={errorId} style={styles.error}>
          {error}
        </K3VText>
      ) : null}
    </>
  );
}
