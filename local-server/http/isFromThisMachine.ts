import { isIP } from "node:net";

interface Connection {
  socket: { remoteAddress?: string; localAddress?: string };
  headers: { host?: string };
}

const LOOPBACK = /^(::1$|(::ffff:)?127\.)/;

/**
 * Whether the developer is calling. The connection alone does not tell: a foreign page whose name has been pointed
 * at this machine calls from it too, but under that name.
 */
export function isFromThisMachine({ socket, headers }: Connection): boolean {
  const { remoteAddress, localAddress } = socket;
  if (!remoteAddress || !(LOOPBACK.test(remoteAddress) || remoteAddress === localAddress)) return false;
  const name = URL.parse(`http://${headers.host ?? ""}`)?.hostname ?? "";
  return name === "localhost" || isIP(name.replace(/^\[|\]$/g, "")) !== 0;
}
