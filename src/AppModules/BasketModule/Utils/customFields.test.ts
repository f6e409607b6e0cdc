/*
 * Checks which answers to the custom checkout fields are sent, and when an order may go on without
 * them.
 */
import { extractLabelAndValue, isMandatoryToUpdateCustomFields } from './customFields';

/**
 * Two options are selected: the checkbox field is expected to give both, as "A, C", and the radio
 * field just the first.
 */
const options = [
  { label: 'A', isSelected: true },
  { label: 'B' },
  { label: 'C', isSelected: true },
];

test('the answers are sent with their labels, and empty ones are left out', () => {
  const answers = extractLabelAndValue([
    { type: 'checkbox', label: 'Extras', options },
    { type: 'radio', label: 'Size', options },
    { type: 'radio', label: 'Side', options: [{ label: 'A' }] },
    { type: 'select', label: 'Floor', value: '2nd' },
    { type: 'text', label: 'Note', value: '' },
  ]);
  expect(answers.map(({ label, value }) => `${label}: ${value}`)).toEqual([
    'Extras: A, C',
    'Size: A',
    'Floor: 2nd',
  ]);
});

test.each([
  [{}, true],
  [{ isCustomFieldsUpdated: false }, false],
  [{ isCustomFieldsUpdated: false, isCustomCheckoutEnabled: false }, true],
  [{ isCustomFieldsUpdated: false, isCustomFieldsMandatory: false }, true],
  [{ customFieldsResponse: [] }, false],
  [{ customFieldsData: null }, false],
])('with %j the order may go on: %s', (changes, mayGoOn) => {
  // This base lets the order go on, as the empty first row shows. The other rows override just the
  // fields they name, so a changed result comes from those alone.
  const answered = {
    customFieldsData: [{ id: 1 }],
    customFieldsResponse: [{ id: 1 }],
    isCustomFieldsMandatory: true,
    isCustomFieldsUpdated: true,
    isCustomCheckoutEnabled: true,
  };
  expect(isMandatoryToUpdateCustomFields({ ...answered, ...changes })).toBe(mayGoOn);
});
