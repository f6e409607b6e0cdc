import { type ChatRecord, showChatStandIn, ZOHO_SALES_ID } from '../chatPage';
import { reportFailure } from '../reportFailure';
import type { Widget } from './widget';

const LOOK = `position: fixed; right: 20px; bottom: 20px; z-index: 10; width: 56px; height: 56px;
  padding: 0; border: 0; border-radius: 50%; background: #1f6feb; color: #fff; cursor: pointer;
  font: 600 14px system-ui, sans-serif; box-shadow: 0 4px 16px rgb(0 0 0 / 30%);`;

/** Plays the service's script in a local run: the button in the corner opens the chat. */
export function addStandIn(widget: Widget) {
  let visitor: ChatRecord = {};
  const tell = (facts: ChatRecord) => {
    visitor = { ...visitor, ...facts };
  };
  const open = () => showChatStandIn(visitor).catch(reportFailure);

  const button = document.createElement('button');
  button.style.cssText = LOOK;
  button.textContent = 'Chat';
  button.addEventListener('click', open);
  document.body.append(button);

  widget.visitor = {
    name: (first_name) => tell({ first_name: first_name.trim() }),
    contactnumber: (phone) => tell({ phone }),
    email: (email) => tell({ email }),
    question: (item_details) => tell({ item_details }),
    info: (facts) => tell({ order_id: facts['Order ID'] }),
  };
  widget.floatbutton = { visible: (state) => button.toggleAttribute('hidden', state === 'hide') };
  widget.floatwindow = { visible: (state) => state === 'show' && open() };
  widget.ready();
  document.body.append(Object.assign(document.createElement('style'), { id: ZOHO_SALES_ID }));
}
