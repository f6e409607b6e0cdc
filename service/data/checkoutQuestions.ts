import type { CustomField } from '#/AppModules/BasketModule/CustomFieldModels';

const shown = { isEnabled: true, showCustomerReceipt: true, showClientReceipt: true };

/** What a takeaway asks at its checkout; the last question shows only after "Someone else". */
export const CHECKOUT_QUESTIONS: readonly CustomField[] = [
  {
    ...shown,
    id: 1,
    type: 'text',
    label: 'Name on the table card',
    required: true,
    minimumLength: 3,
  },
  {
    ...shown,
    id: 2,
    type: 'radio',
    label: 'Who fetches it?',
    required: true,
    options: [
      { id: 21, label: 'I do', value: 'me' },
      {
        id: 22,
        label: 'Someone else',
        value: 'other',
        template_fields: [{ id: 9, isRequiredEnabled: true }],
      },
    ],
  },
  {
    ...shown,
    id: 3,
    type: 'select',
    label: 'Hall',
    options: [
      { id: 31, label: 'North Hall', value: 'north' },
      { id: 32, label: 'South Hall', value: 'south' },
    ],
  },
  {
    ...shown,
    id: 4,
    type: 'checkbox',
    label: 'Please add',
    options: [
      { id: 41, label: 'Cutlery', value: 'cutlery' },
      { id: 42, label: 'Napkins', value: 'napkins' },
    ],
  },
];

export const REVEALED_QUESTIONS: readonly CustomField[] = [
  { ...shown, id: 9, type: 'text', label: 'Their name' },
];
