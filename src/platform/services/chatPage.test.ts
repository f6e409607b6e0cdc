/*
 * Checks that a chat record survives the way into an address and back, and that unreadable data
 * gives an empty record.
 */
import { chatPageOf, chatRecordIn } from './chatPage';

it('reads from the address of the chat page who wants to chat, in any script', () => {
  const page = 'https://yumvia.test/chat?data=';
  const record = { first_name: '小明', item_details: '¿Dónde está mi pedido? 🍕~~~???' };
  const address = chatPageOf(page, record);
  expect(chatRecordIn(new URL(address).searchParams.get('data'))).toEqual(record);
  // Decoding the whole address first leaves a bare "+" in the query, which searchParams reads as a
  // space.
  const bare = new URL(decodeURIComponent(address)).searchParams.get('data');
  expect(bare).toContain(' ');
  expect(chatRecordIn(bare)).toEqual(record);
  for (const unreadable of [undefined, '', '%%%', btoa('{"first_name'), btoa('null')])
    expect(chatRecordIn(unreadable)).toEqual({});
});
