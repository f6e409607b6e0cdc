/*
 * Mounts the phone field in a small form that owns its text, then types, chooses and loads numbers
 * through the drawn page. What the field reports returns to it as a prop by way of the form's
 * state, so the tests cover that round trip as well as the layout. `draw` has to be awaited first,
 * because its helpers look the field up in the mounted page.
 */
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import type { PhoneInputHandle, PhoneInputProps } from './PhoneNumberWithCountryInput';

async function draw(props: Partial<PhoneInputProps> = {}) {
  const app = await startApp();
  const { PhoneNumberWithCountryInput } = await import('./PhoneNumberWithCountryInput');
  const { useState } = await import('react');
  const reported: string[] = [];
  const handle: { current: PhoneInputHandle | null } = { current: null };
  // A stand-by that `Form` replaces with its state setter as it renders, so that a test can
  // deliver the country late.
  let learnCountry = (_iso: string) => {};
  function Form() {
    // `??` keeps an empty string, so `countryIso: ''` means a country that isn't known yet and not
    // 'GB'.
    const [countryIso, setCountryIso] = useState(props.countryIso ?? 'GB');
    learnCountry = setCountryIso;
    const [phone, setPhone] = useState(props.formattedPhoneNumber ?? '');
    return (
      <PhoneNumberWithCountryInput
        {...props}
        countryIso={countryIso}
        ref={handle}
        formattedPhoneNumber={phone}
        onChangeFormattedText={(text) => {
          reported.push(text);
          setPhone(text);
        }}
      />
    );
  }
  const page = await drawInApp(app, <Form />);
  const field = () => page.getByLabelText('Mobile number');
  return {
    ...page,
    app,
    reported,
    field,
    learnCountry: (iso: string) => page.act(async () => learnCountry(iso)),
    type: (text: string) => page.fireEvent.changeText(field(), text),
    shown: () => field().props.value,
    sent: () => handle.current?.getNonFormattedNumber(),
  };
}

it('lays a number out as it is typed, and refuses a key too many', async () => {
  const { type, shown, sent, reported } = await draw();
  for (const typed of ['07400123', '07400 123456', '07400 1234567']) type(typed);
  expect([shown(), sent()]).toEqual(['07400 123456', '+447400123456']);
  // Three entries, but two reports: the twelfth digit is refused before the form hears of it.
  expect(reported).toEqual(['07400 123', '07400 123456']);
  // A composing keyboard sends it each time without the blank.
  for (const typed of ['', '074001', '0740012']) type(typed);
  // '0740012' goes on from the digits of '074001', whatever blanks stand between them, so it is
  // still laid out.
  expect(shown()).toBe('07400 12');
  type('');
  expect([shown(), sent(), reported.at(-1)]).toEqual(['', '', '']);
});

it('takes numbers of a chosen country', async () => {
  const { app, type, shown, sent, reported, ...page } = await draw({
    formattedPhoneNumber: '07400123456',
  });
  expect(shown()).toBe('+44 7400 123456');
  page.fireEvent.press(page.getByRole('button', { name: 'Choose country: GB' }));
  await page.act(() => app.pass(500));
  page.fireEvent.changeText(page.getByLabelText('Search'), 'irel');
  page.fireEvent.press(page.getByRole('button', { name: 'Ireland +353' }));
  await page.act(() => app.pass(500));
  // The stored number came in as a prop and was not reported. The one report is the empty text
  // that a choice sends, while the field already shows the calling code.
  expect([shown(), reported]).toEqual(['+353 ', ['']]);
  type('+353 0851234567');
  // The national 0 is dropped behind the calling code.
  expect(sent()).toBe('+353851234567');
});

it('stays the same field for whoever types before the country is known', async () => {
  const { field, learnCountry, type, shown, sent } = await draw({ countryIso: '' });
  const first = field();
  type('0851234567');
  const typed = shown();
  await learnCountry('IE');
  // A remount would give another element here and cost the person typing the focus.
  expect(field()).toBe(first);
  expect([shown(), sent()]).toEqual([typed, '+353851234567']);
});

it('shows the country that a stored number is of', async () => {
  const { getByRole } = await draw({ formattedPhoneNumber: '+33612345678' });
  // `getByRole` throws when nothing matches, so the lookup is the check. "+33" outweighs the
  // form's own 'GB'.
  getByRole('button', { name: 'Choose country: FR' });
});

it('shows a stored number that is none until it is replaced', async () => {
  const { shown, ...page } = await draw({
    formattedPhoneNumber: '07700900123',
    isInValidNumber: true,
  });
  expect(page.queryByLabelText('Mobile number')).toBeNull();
  page.fireEvent.press(page.getByText('07700900123'));
  expect(shown()).toBe('');
});
