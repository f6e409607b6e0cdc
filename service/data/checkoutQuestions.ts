/*
 * Chooses the extra questions of a checkout by the store's kind: gift shops get one set, all other
 * kinds the food set. A follow-up question is tied to an answer by number alone: the option's
 * `template_fields` gives an id, and the same id must be in the `template_fields` returned beside
 * the questions.
 */
import type { CustomField } from '#/AppModules/BasketModule/CustomFieldModels';
import type { StoreSeed } from './storeSeeds.ts';

/**
 * Spread first into each question, so that a question could still override one of these.
 */
const shown = { isEnabled: true, showCustomerReceipt: true, showClientReceipt: true };

/**
 * Both lists have to come from the same set, or an answer would name a follow-up that isn't there.
 */
export interface Questions {
  readonly custom_fields: readonly CustomField[];
  /** Each shows only after the answer that names it. */
  readonly template_fields: readonly CustomField[];
}

/**
 * Option ids are the question's id followed by a place: 2 has 21 and 22. Answer 22 names follow-up
 * 9, "Their name", which `questionsOf` adds.
 */
const FOOD_QUESTIONS: readonly CustomField[] = [
  {
    ...shown,
    id: 1,
    type: 'text',
    label: 'Name on the table card',
    required: true,
    minimumLength: 3,
    length: '',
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

/** Only who sends a present has to answer anything. */
const GIFT_QUESTIONS: readonly CustomField[] = [
  {
    ...shown,
    id: 5,
    type: 'radio',
    label: 'Is it a present?',
    options: [
      {
        id: 51,
        label: 'Yes, with a card',
        value: 'card',
        template_fields: [{ id: 8, isRequiredEnabled: true }],
      },
      { id: 52, label: 'No', value: 'no' },
    ],
  },
];

/** What a takeaway asks at its checkout. */
export const questionsOf = ({ kind }: StoreSeed): Questions =>
  kind === 'gift'
    ? {
        custom_fields: GIFT_QUESTIONS,
        template_fields: [{ ...shown, id: 8, type: 'text', label: 'Words on the card' }],
      }
    : {
        custom_fields: FOOD_QUESTIONS,
        template_fields: [{ ...shown, id: 9, type: 'text', label: 'Their name' }],
      };
