type Host = string | null | undefined;

/** A host comes as a text, or as a record that names the franchise's. */
export const getHostValue = <Hosts extends { readonly franchise?: Host }>(host: Host | Hosts) =>
  typeof host === 'object' ? (host?.franchise ?? host) : host;
