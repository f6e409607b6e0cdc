type Tell = (...words: readonly unknown[]) => void;

/** Where each firm's script looks for what it was told before it came. */
const LISTS = { fbq: 'queue', vpr: 'q' } as const;
type Firm = keyof typeof LISTS;

/** What page and script know each other by; the script adds `callMethod`. */
type Commands = Tell & { callMethod?: Tell; queue?: unknown[]; q?: unknown[] };

function makeCommands(list: (typeof LISTS)[Firm]): Commands {
  const commands: Commands = function (...words) {
    if (commands.callMethod) commands.callMethod(...words);
    // biome-ignore lint/complexity/noArguments: the scripts expect a function's own argument list
    else commands[list]?.push(arguments);
  };
  return Object.assign(commands, { [list]: [] });
}

/** Tells the pixel (`fbq`) or the advertiser (`vpr`) something; until its script is there, that waits. */
export function tellFirm(firm: Firm, ...words: readonly unknown[]) {
  const page = globalThis as Partial<Record<Firm, Commands>>;
  page[firm] ??= makeCommands(LISTS[firm]);
  page[firm](...words);
}
