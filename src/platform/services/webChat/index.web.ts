/*
 * Keeps one chat widget in `window.$zoho` and drives it. `load` registers it, a script then fills
 * in its parts, and `ready` hides the button and runs what `open` left in `waiting`. `open` needs
 * `load` first, and answers `UNAVAILABLE` without a widget.
 */
import { record, UNAVAILABLE } from '../recorder';
import { addStandIn } from './standInWidget';
import type { ChatVisitor, WebChat } from './types';
import type { Widget } from './widget';

const SERVICE = 'web chat';

/** Asked for before the service's script had come. */
let waiting: (() => void) | undefined;

function show({ visitor, floatbutton, floatwindow }: Widget, who?: ChatVisitor) {
  if (who) {
    visitor?.name(who.name);
    visitor?.contactnumber(who.contactNumber);
    visitor?.email(who.email);
    visitor?.question(who.question);
    visitor?.info(who.info);
  }
  floatbutton?.visible('show');
  if (who) floatwindow?.visible('show');
}

export const webChat: WebChat = {
  load(widgetCode) {
    if (window.$zoho?.salesiq) return undefined;
    if (record(SERVICE, 'load') === UNAVAILABLE) return UNAVAILABLE;
    const widget: Widget = {
      widgetcode: widgetCode,
      values: {},
      ready() {
        // Hidden before the waiting call runs, since that call shows the button again.
        widget.floatbutton?.visible('hide');
        waiting?.();
        waiting = undefined;
      },
    };
    // The spread keeps whatever else `$zoho` already holds.
    window.$zoho = { ...window.$zoho, salesiq: widget };
    // The service's own script, which fills in the widget, is attached here.
    if (typeof document !== 'undefined') addStandIn(widget);
    return undefined;
  },
  open(visitor) {
    const widget = window.$zoho?.salesiq;
    if (!widget) return UNAVAILABLE;
    record(SERVICE, 'open', visitor);
    // `floatbutton` is the sign that the script has come. Until then just the latest visitor is
    // kept, as each call replaces `waiting`.
    if (widget.floatbutton) show(widget, visitor);
    else waiting = () => show(widget, visitor);
    return undefined;
  },
  setButton(state) {
    const button = window.$zoho?.salesiq?.floatbutton;
    button?.visible(state);
    // False until the script has filled in the button, so the caller can tell that the state was
    // not taken.
    return button !== undefined;
  },
};
