/*
 * Checks which actions the age question dispatches, and in what order, for each way of leaving it.
 * A hand-made navigation object stands in for the navigator and a store whose reducer only records
 * stands in for the app's. Going back calls the screen's own beforeRemove listener, so the path
 * from a press to the refusal runs as a whole.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import {
  removeLegalItems,
  setIsLegalAgeModalOpen,
  setLegalAgeConsent,
} from '#/AppModules/BasketModule/BasketLineActions';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import ConfirmModal from './ConfirmModal';

jest.mock('#/platform/ui/stackNavigator', () => ({ stackOptions: () => ({}) }));

const items = [{ id: 7 }] as unknown as Parameters<typeof removeLegalItems>[0];
const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * Expected actions come from the same creators that the screen uses, so the cases compare whole
 * actions and not just their types.
 */
const opened = setIsLegalAgeModalOpen(true);
const closed = setIsLegalAgeModalOpen(false);
const removed = removeLegalItems(items, 'cart', 12);

/** The question on a stack of its own; answers what was dispatched. */
function ask(isFromReOrder: boolean) {
  const actions: unknown[] = [];
  // Does nothing until the screen subscribes; addListener then puts the screen's listener here.
  let onRemove = () => {};
  const navigation = {
    canGoBack: () => true,
    // Runs the listener at once, before goBack returns, which is what makes the order in agree
    // matter.
    goBack: () => onRemove(),
    setOptions: () => {},
    isFocused: () => true,
    addListener(event: string, listener: () => void) {
      // Other events are accepted and ignored.
      if (event === 'beforeRemove') onRemove = listener;
      return () => {};
    },
  };
  // Accepting goes back too, so agreeing also sets off the listener that refuses.
  const params = {
    onAccept: navigation.goBack,
    isFromReOrder,
    legalItems: items,
    cartID: 'cart',
    storeID: 12,
  };
  const props = { navigation, route: { key: '1', name: 'confirm', params } } as unknown;
  const store = legacy_createStore((_: unknown, action: { type: string }) => {
    // Redux sends an action of its own when a store is made, with a type that starts with @@; it
    // is left out of the record.
    if (!action.type.startsWith('@@')) actions.push(action);
    return {};
  });
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <NavigationContext value={navigation as never}>
          <ConfirmModal {...(props as ScreenProps<'confirm_modal_modal'>)} />
        </NavigationContext>
      </SafeAreaProvider>
    </Provider>,
  );
  // Emits the event that React Native's BackHandler listens for.
  return { actions, systemBack: () => act(() => DeviceEventEmitter.emit('hardwareBackPress')) };
}

const ways = {
  'the cancel button': () => fireEvent.press(screen.getByText('Cancel')),
  'the close button': () => fireEvent.press(screen.getByLabelText('Close')),
  'the back button': (systemBack: () => void) => systemBack(),
};

describe.each(Object.entries(ways))('left by %s', (_name, leave) => {
  it('gives no consent and takes re-ordered items out of the cart', () => {
    const { actions, systemBack } = ask(true);
    leave(systemBack);
    // One refusal only: the closing action appears once, and the removal comes before it.
    expect(actions).toEqual([opened, removed, closed]);
  });

  it('leaves the cart alone when an item was to be added', () => {
    const { actions, systemBack } = ask(false);
    leave(systemBack);
    expect(actions).toEqual([opened, closed]);
  });
});

it('records the consent, though agreeing closes the screen too', () => {
  const { actions } = ask(true);
  fireEvent.press(screen.getByText('Agree'));
  // No removal here, though the items came from a re-order and the listener ran.
  expect(actions).toEqual([opened, setLegalAgeConsent(true), closed]);
});
