/*
 * Runs the reducer over short sequences of actions and checks the state that comes out. Each test
 * starts from the same successful search, `found`, and adds the actions whose effect it is about.
 */
import { updateCheckedCuisines } from './TakeawayFilterActions';
import { takeawayListReducer } from './TakeawayListReducer';

type Action = Parameters<typeof takeawayListReducer>[1];

/**
 * The undefined seed makes the reducer start from its own initial state. With no actions at all
 * the result stays undefined, which is why the tests read it with `?.`.
 */
const after = (...actions: Action[]) =>
  actions.reduce<ReturnType<typeof takeawayListReducer> | undefined>(
    takeawayListReducer,
    undefined,
  );

/**
 * Pizza is served by two takeaways, Indian by one and Thai by none. The postcode is in lower case,
 * so the tests also show that it is stored in capitals.
 */
const found: Action = {
  type: 'get_takeaway_list_success',
  payload: [
    { id: 1, cuisines: ['Indian', 'Pizza'] },
    { id: 2, cuisines: ['Pizza'] },
  ],
  selectedPostcode: 'yo1 7hh',
  filterDataType: 'Rating',
  actionItems: { town: 'York', screen: 'home', selectedAddress: { id: 42, label: 'Home' } },
  cuisinesResponse: [{ name: 'Indian' }, { name: 'Pizza' }, { name: 'Thai' }],
};

test('a new search clears the list but keeps the place that it does not name', () => {
  // The text 'null', not the value, is what arrives when the search names no postcode; it must not
  // replace the stored one.
  const search: Action = { type: 'get_takeaway_list', postCode: 'null', isSavedAddress: false };
  expect(after(found, search)).toMatchObject({
    takeawayList: null,
    search: { progress: 'running' },
    selectedPostcode: 'YO1 7HH',
    isSavedAddress: false,
    filterType: 'Rating',
  });
});

test('signing out keeps the searched place, but not as an address of the account', () => {
  const state = after(found, { type: 'initiate_logout_action' });
  expect(state).toMatchObject({ selectedPostcode: 'YO1 7HH', isNewUserLocation: true });
  expect(state?.searchedAddressData).toEqual({
    town: 'York',
    selectedAddress: { id: null },
  });
});

test('cuisines stand by choice, then by how many takeaways serve them', () => {
  const names = (...actions: Action[]) =>
    after(found, { type: 'filter_Reset' }, ...actions)?.cuisinesArray?.map(({ name }) => name);
  // Called without names, it unticks every cuisine.
  const choose = (...cuisinesArray: string[]): Action => updateCheckedCuisines(cuisinesArray);
  expect(names()).toEqual(['Pizza', 'Indian']);
  expect(names(choose('Indian'))).toEqual(['Indian', 'Pizza']);
  expect(names(choose('Indian'), choose())).toEqual(['Pizza', 'Indian']);
});
