/**
 * What Safari 15.4 or Chrome 109 lacks. What the app uses only where it is there stays, such as
 * `navigation` or `requestIdleCallback`, and `checkVisibility`, which tests use.
 * `position.test.ts` takes away `navigator.permissions`.
 */
const NEWER = {
  AbortSignal: 'any timeout',
  Array: 'fromAsync',
  'Array.prototype': 'toReversed toSorted toSpliced with',
  'ArrayBuffer.prototype': 'detached resizable resize transfer transferToFixedLength',
  'Element.prototype': 'computedStyleMap getHTML moveBefore setHTMLUnsafe',
  Error: 'isError',
  'HTMLDialogElement.prototype': 'requestClose',
  'HTMLElement.prototype': 'hidePopover popover showPopover togglePopover',
  'InputEvent.prototype': 'isComposing',
  Intl: 'DurationFormat',
  'Iterator.prototype': 'drop every filter find flatMap forEach map reduce some take toArray',
  JSON: 'isRawJSON rawJSON',
  Map: 'groupBy',
  'Map.prototype': 'getOrInsert getOrInsertComputed',
  Math: 'f16round sumPrecise',
  Object: 'groupBy',
  Promise: 'try withResolvers',
  RegExp: 'escape',
  Response: 'json',
  'Set.prototype':
    'difference intersection isDisjointFrom isSubsetOf isSupersetOf symmetricDifference union',
  'String.prototype': 'isWellFormed toWellFormed',
  URL: 'canParse parse',
  'URLSearchParams.prototype': 'size',
  Uint8Array: 'fromBase64 fromHex',
  'Uint8Array.prototype': 'setFromBase64 setFromHex toBase64 toHex',
  globalThis: 'CloseWatcher Float16Array Iterator Temporal URLPattern cookieStore scheduler',
};

/** For an init script: makes each page as old as the oldest browsers that the sites are for. */
export const olderBrowser = `for (const [path, names] of Object.entries(${JSON.stringify(NEWER)})) {
  const owner = path.split('.').reduce((held, name) => held?.[name], globalThis);
  for (const name of names.split(' ')) delete owner?.[name];
}`;
