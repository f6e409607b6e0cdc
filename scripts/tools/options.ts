import { parseArgs } from 'node:util';

/** Port and output folder, so that several people can work side by side: by flag, else by environment. */
export function readOptions(args = process.argv.slice(2)) {
  const { values } = parseArgs({
    args,
    options: { port: { type: 'string' }, out: { type: 'string' } },
  });
  const port = values.port ?? process.env.PORT ?? '4000';
  if (!/^\d{1,5}$/.test(port) || Number(port) > 65_535) {
    throw new Error(`The port is "${port}"; allowed: 0 to 65535`);
  }
  return { port: Number(port), out: values.out ?? process.env.OUT ?? 'dist' };
}
