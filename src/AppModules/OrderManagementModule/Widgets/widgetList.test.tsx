/*
 * Checks how lists from the server become widgets, by recording what is drawn instead of looking
 * at the page. Two widgets are replaced by mocks that push a word into mockDrawn. openList puts a
 * list into the store and draws the page; its configure and poll then change one thing and return
 * the words pushed since.
 */
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { drawInApp } from '#/testing/drawInApp';
import { orderScreen } from '#/testing/orderScreen';
import { startApp } from '#/testing/startApp';

/**
 * Jest lets a mock factory use an outer variable only when its name begins with "mock".
 */
const mockDrawn: string[] = [];
jest.mock('./Texts/TextView', () => ({
  TextView: ({ text = '' }) => {
    mockDrawn.push(text);
    return null;
  },
}));
jest.mock('./Experience/CustomerExperience', () => ({
  CustomerExperience: () => {
    mockDrawn.push('support');
    return null;
  },
}));
/**
 * The fields of more come last and replace whole ones: giving props drops the text made from
 * words.
 */
const text = (words: unknown, more: object = {}) => ({
  component: 'ViewComponent',
  status: 'ENABLED',
  props: { text: words },
  ...more,
});
const SUPPORT = { component: 'CustomerExperience', status: 'ENABLED' };

/** The widgets of an order by lists of the server; both answers say what was drawn for them. */
async function openList(first: ServerRecord) {
  const app = await startApp();
  const configure = (order_tracking_config: ServerRecord) =>
    void app.store.dispatch({ type: 'set_app_configurator', payload: { order_tracking_config } });
  configure(first);
  const { DynamicOrderStatusComponents } = await import('./DynamicOrderStatusComponents');
  const screen = orderScreen({ id: 1, status: '2' });
  const page = await drawInApp(app, <DynamicOrderStatusComponents {...screen} />);
  const drawn = () => mockDrawn.splice(0).join(' ');
  // Throws away the words of the first drawing, so that later answers hold only what a change
  // caused.
  drawn();
  return {
    configure(configuration: ServerRecord) {
      page.act(() => configure(configuration));
      return drawn();
    },
    /** A poll brings the order in a new record. */
    poll(status: string) {
      const orderDetails = { ...screen.orderDetails, status };
      page.rerender(<DynamicOrderStatusComponents {...screen} orderDetails={orderDetails} />);
      return drawn();
    },
  };
}

test('the server says which widgets show, and in which order', async () => {
  const { configure } = await openList({ custom_config: [SUPPORT] });
  const list = [
    text('a', { status: 'enabled' }),
    text('-', { status: undefined }),
    text('-', { platform: 'CUSTOMER' }),
    text('b', { platform: 'yumvia' }),
    { component: 'Unheard', status: 'ENABLED' },
    // Would take the page down.
    null,
    text('-', { status: 1 }),
    text({ wrong: 'kind' }),
    text('', { props: { text: 'c', icon: null } }),
    SUPPORT,
  ];
  // Letter case in the status doesn't matter. The double space is the entry with a text of the
  // wrong kind: it is drawn, but with an empty text.
  expect(configure({ custom_config: list })).toBe('a b  c support');
  const replace_config = [text('c'), text('d')];
  expect(configure({ custom_config: [SUPPORT, text('a')], replace_config })).toBe('support d');
  // Replacements add nothing to a list without an entry of their component, and the support widget
  // stays at its place with equal props, so nothing is drawn anew.
  expect(configure({ custom_config: [SUPPORT], replace_config })).toBe('');
});

test('a poll draws a widget again only when it brings news', async () => {
  const { poll } = await openList({ custom_config: [text('a'), SUPPORT] });
  expect(poll('2')).toBe('');
  // The status reaches the support widget as new props, while those of the text stay equal and
  // memo skips it.
  expect(poll('3')).toBe('support');
});
