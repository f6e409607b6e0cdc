/*
 * Checks which moves close the address screens after a save, given the names on the stack from
 * bottom to top.
 */
import { startApp } from '#/testing/startApp';

const pop = (count: number) => ({ type: 'POP', payload: { count } });
const back = { type: 'GO_BACK' };

// In the first row the search lies at index 1 of 4 routes, so 4 - 1 = 3 screens are popped. An
// address screen at index 0 can't be popped that way.
test.each([
  ['home location_search_modal get_address_map_modal add_address_form_modal', [pop(3)]],
  ['home get_address_map_modal add_address_form_modal', [pop(2)]],
  // With nothing below the address screens, or none of them, it goes back from the form.
  ['location_search_modal add_address_form_modal', [back]],
  ['add_address_form_modal get_address_map_modal', [pop(1), back]],
  ['home basket', [back]],
])('a save on top of "%s" leaves by %j', async (stack, moves) => {
  const app = await startApp();
  const { handlePostAddressNavigation } = await import('./addressNavigation');
  const navigation = {
    canGoBack: () => true,
    goBack: () => void app.moves.push(back),
    isFocused: () => true,
    getState: () => ({ routes: stack.split(' ').map((name) => ({ name })) }),
  };
  handlePostAddressNavigation({ isPopBack: true, navigation });
  expect(app.moves).toMatchObject(moves);
});
