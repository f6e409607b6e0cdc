import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

export interface CustomFieldOption {
  readonly id?: LooseNumber;
  readonly label?: string;
  readonly value?: string;
  readonly isSelected?: boolean;
  readonly template_fields?: readonly {
    readonly id?: LooseNumber;
    readonly isRequiredEnabled?: boolean;
  }[];
}

/** A question that the takeaway asks at checkout. */
export interface CustomField {
  readonly id?: LooseNumber;
  /** "text", "radio", "checkbox" or "select". */
  readonly type?: string;
  readonly label?: string;
  /** Of a text of several lines. */
  readonly multiline?: boolean;
  /** Whether the answer is printed for the customer, and for the takeaway. */
  readonly showCustomerReceipt?: boolean;
  readonly showClientReceipt?: boolean;
  readonly value?: string | null;
  readonly minimumLength?: LooseNumber;
  /** The longest answer. */
  readonly length?: LooseNumber;
  /** "NUMBER" brings the numeric keyboard. */
  readonly inputFieldType?: string;
  /** What matches is taken out of a typed answer. */
  readonly regex?: string;
  /** A note under the control. */
  readonly description?: string;
  /** Stands in a drop-down while nothing is chosen. */
  readonly placeholder?: string;
  readonly required?: boolean;
  readonly isEnabled?: boolean;
  readonly isVisible?: boolean;
  readonly options?: readonly CustomFieldOption[];
  /** Of the chosen option; the first two of a drop-down, the last of a radio group. */
  readonly selectedLabel?: string;
  readonly selectedValue?: string;
  readonly selectedIndex?: number;
  /** Of a field that another field's option reveals. */
  readonly tempId?: string;
  readonly isTemplateField?: boolean;
}

export type FieldErrors = Readonly<Record<string, string>>;

/** What the customer answered to a question of the takeaway's, as it is sent and printed. */
export interface CustomFieldAnswer
  extends Pick<
    CustomField,
    'label' | 'showCustomerReceipt' | 'showClientReceipt' | 'isTemplateField' | 'isVisible'
  > {
  readonly value: string;
}
