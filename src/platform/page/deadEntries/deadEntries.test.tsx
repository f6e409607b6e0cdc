import {
  CommonActions,
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  type ParamListBase,
  StackActions,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native/pure';
import type { ReactNode } from 'react';
import { passDeadEntries } from './index.web';

function Pages({ children }: { children: ReactNode }) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, { children });
  const pages = state.routes.map(({ key }) => descriptors[key]?.render());
  return <NavigationContent>{pages}</NavigationContent>;
}
const Root = createNavigatorFactory(Pages)();
const Tabs = createNavigatorFactory(Pages)();

const TabPages = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="list">{() => null}</Tabs.Screen>
  </Tabs.Navigator>
);

const navigator = createNavigationContainerRef<ParamListBase>();
const navigation = Object.assign(new EventTarget(), { currentEntry: {} });
const page = new EventTarget();
const history = { back: jest.fn() };

/** One entry back, to the same address; the navigator's own listener is there before all others. */
function stepBack(follow: () => void) {
  const url = 'https://site.test/menu';
  navigation.currentEntry = { url, index: 1 };
  const from = { url, index: 2 };
  navigation.dispatchEvent(Object.assign(new Event('currententrychange'), { from }));
  act(follow);
  page.dispatchEvent(new Event('popstate'));
}

beforeEach(() => {
  const addEventListener = page.addEventListener.bind(page);
  Object.assign(globalThis, { navigation, history, addEventListener });
  history.back.mockClear();
});

it('passes an entry that shows the same page again, but none that a closed sheet has left', () => {
  const { unmount } = render(
    <NavigationContainer ref={navigator}>
      <Root.Navigator>
        <Root.Screen name="tabs" component={TabPages} />
        <Root.Screen name="menu">{() => null}</Root.Screen>
        <Root.Screen name="sheet">{() => null}</Root.Screen>
      </Root.Navigator>
    </NavigationContainer>,
  );
  const stop = passDeadEntries(navigator);
  const open = (name: string) => act(() => navigator.dispatch(StackActions.push(name)));
  open('menu');
  open('sheet');
  // The navigator has closed it, and now takes the browser along.
  act(() => navigator.goBack());
  stepBack(() => {});
  expect(history.back).not.toHaveBeenCalled();

  open('sheet');
  stepBack(() => navigator.goBack());
  expect(history.back).not.toHaveBeenCalled();

  stepBack(() => navigator.dispatch(CommonActions.reset(navigator.getRootState())));
  expect(history.back).toHaveBeenCalledTimes(1);
  stop();
  unmount();
});
