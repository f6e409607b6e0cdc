import { record, UNAVAILABLE } from '../recorder';
import type { WebChat } from './types';

interface Widget {
  widgetcode: string;
  values: object;
  ready: () => void;
  // The service's script adds these when it has come.
  visitor?: {
    name(name: string): void;
    contactnumber(number: string | undefined): void;
    email(address: string | undefined): void;
    question(text: string): void;
    info(facts: object): void;
  };
  floatbutton?: { visible(state: 'show' | 'hide'): void };
  floatwindow?: { visible(state: 'show' | 'hide'): void };
}

declare global {
  interface Window {
    $zoho?: { salesiq?: Widget };
  }
}

const SERVICE = 'web chat';

export const webChat: WebChat = {
  load(widgetCode) {
    if (window.$zoho?.salesiq) return undefined;
    // The service's own script, which fills in the widget, is attached here.
    if (record(SERVICE, 'load', widgetCode) === UNAVAILABLE) return UNAVAILABLE;
    const widget: Widget = {
      widgetcode: widgetCode,
      values: {},
      ready: () => widget.floatbutton?.visible('hide'),
    };
    window.$zoho = { ...window.$zoho, salesiq: widget };
    return undefined;
  },
  open(visitor) {
    const widget = window.$zoho?.salesiq;
    if (!widget) return UNAVAILABLE;
    record(SERVICE, 'open', visitor);
    if (visitor) {
      widget.visitor?.name(visitor.name);
      widget.visitor?.contactnumber(visitor.contactNumber);
      widget.visitor?.email(visitor.email);
      widget.visitor?.question(visitor.question);
      widget.visitor?.info(visitor.info);
    }
    widget.floatbutton?.visible('show');
    if (visitor) widget.floatwindow?.visible('show');
    return undefined;
  },
};
