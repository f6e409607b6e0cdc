import { buildKeys } from '../build/buildKeys';

// A map app's own word for a page in it leads to that page, as a local run has no such app.
const localHost = /^(?:https?|comgooglemapsurl):\/\/([a-z0-9.-]+\.test)(?=[/:?#]|$)/;

/** The address itself; on a local run, the local back end's stand-in for it. */
export function reachable(address: string): string {
  const service = buildKeys.LOCAL_SERVICE;
  return service === undefined
    ? address
    : address.replace(localHost, (_, host) => `${service}/${host}`);
}

/** What `reachable` was given to get this address. */
export function unreached(address: string): string {
  const service = buildKeys.LOCAL_SERVICE;
  if (service === undefined || !address.startsWith(`${service}/`)) return address;
  const original = `https://${address.slice(service.length + 1)}`;
  return localHost.test(original) ? original : address;
}
