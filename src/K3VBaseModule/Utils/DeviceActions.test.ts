/*
 * Checks what the device helpers hand to the platform, not what the platform then does. Addresses
 * land in the `opened` array and chat starts in the shared recorder, so a test runs a helper and
 * then reads one of those. Both are emptied before each test. Flash messages are mocks whose calls
 * show which outcome the user was told.
 */
import { clipboard } from '#/platform/device/clipboard';
import { forgetRecordedCalls, recordedCalls } from '#/platform/services/recorder';
import { forceErrorMessage, showInfoMessage } from '../Messages/FlashMessages';
import {
  callDialPad,
  callNumber,
  copyToClipboard,
  shareMessageToMessageApp,
} from './DeviceActions';
import { startLiveChat } from './SupportChat';

const opened: string[] = [];
jest.mock('#/platform/device/openAddress', () => ({
  // `push` returns the new length, so this mock reports success for every address.
  openAddress: async (address: string) => opened.push(address) > 0,
}));

jest.mock('../Messages/FlashMessages', () => ({
  forceErrorMessage: jest.fn(),
  showInfoMessage: jest.fn(),
}));

beforeEach(() => {
  // Emptied in place, because the mock keeps writing to this same array.
  opened.length = 0;
  forgetRecordedCalls();
});

it('opens what a web page hands over, unless it would run or read something', async () => {
  const harmless = ['tel:+441614960000', 'https://pizza.co', 'mailto:a@pizza.co'];
  const harmful = [
    'javascript:alert(1)',
    ' JavaScript:alert(1)',
    'java\nscript:alert(1)',
    'data:text/html,x',
    'file:///etc/hosts',
    'intent://x#Intent;end',
  ];
  // The harmful addresses go first, yet only the harmless ones may show up, in their order. The
  // line break in "java\nscript:" has to be dropped before the scheme is compared, or that address
  // would get through.
  for (const address of [...harmful, ...harmless]) await callNumber(address);
  expect(opened).toEqual(harmless);
});

it('dials and writes messages with what was typed, whole', async () => {
  await callDialPad('+44 (0)161 496-0000');
  await shareMessageToMessageApp('50% off & more');
  // The bracketed 0 stays in the number; only blanks, brackets and the hyphen go. The "?" before
  // `body` is the Android form, other systems get "&".
  expect(opened).toEqual(['tel:+4401614960000', 'sms:?body=50%25%20off%20%26%20more']);
});

it('opens the marketplace’s own chat with the question and the order, and no keys in the record', () => {
  const profileResponse = { first_name: '王', last_name: 'Li', phone: null };
  startLiveChat({ profileResponse, orderID: 7, data: { message: 'Late' } });
  const [call] = recordedCalls('support chat');
  expect(call?.details[0]).toMatchObject({
    visitor: { name: '王 Li', phone: '' },
    question: 'Late',
    info: { 'Order ID': '7' },
    appKey: undefined,
  });
});

it('says that a text was copied only when it was', async () => {
  // One failure, then one success below. The error message is expected only outside the web, where
  // a refused write stays silent.
  const write = jest.spyOn(clipboard, 'write').mockRejectedValueOnce(new Error('full'));
  await copyToClipboard('YUM10');
  expect(forceErrorMessage).toHaveBeenCalledTimes(1);
  expect(showInfoMessage).not.toHaveBeenCalled();
  write.mockResolvedValueOnce();
  await copyToClipboard('YUM10');
  expect(showInfoMessage).toHaveBeenCalledWith('Copied', undefined, true);
});
