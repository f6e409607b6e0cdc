type Visibility = 'show' | 'hide';

/** What the page and the service's script know each other by. */
export interface Widget {
  widgetcode: string;
  values: object;
  /** The script calls it once it has added the rest. */
  ready: () => void;
  visitor?: {
    name(name: string): void;
    contactnumber(number: string | undefined): void;
    email(address: string | undefined): void;
    question(text: string): void;
    info(facts: Readonly<Record<string, string | undefined>>): void;
  };
  floatbutton?: { visible(state: Visibility): unknown };
  floatwindow?: { visible(state: Visibility): unknown };
}

declare global {
  interface Window {
    $zoho?: { salesiq?: Widget };
  }
}
