/** Tunnels and the bridges of containers and virtual machines, which a phone is seldom part of. */
const VIRTUAL =
  /^(br-|bridge|docker|tailscale|tap|tun|utun|vbox|veth|virbr|vmnet|wg|zt)|vmware|virtualbox|vpn/i;
/** The last is this machine as Android's emulator sees it. */
const OWN_NAMES = ["localhost", "127.0.0.1", "10.0.2.2"];

/**
 * The `url` that the app asks in development, the `port` for the local server unless another machine answers
 * there, and the `others` that a phone might reach in its place.
 */
export function findServerAddress({ given, isPhone, freePort, interfaces }) {
  const addresses = Object.entries(interfaces)
    .sort(([a], [b]) => VIRTUAL.test(a) - VIRTUAL.test(b))
    .flatMap(([, entries]) => entries)
    .filter(({ family, internal }) => family === "IPv4" && !internal)
    .map(({ address }) => address);

  if (given) {
    const { protocol, hostname, port } = new URL(given);
    const isHere =
      protocol === "http:" &&
      (hostname.endsWith(".local") || [...OWN_NAMES, ...addresses].includes(hostname));
    return { url: given, port: isHere ? Number(port || 80) : undefined, others: [] };
  }
  const [url, ...others] = (isPhone ? addresses : ["localhost"]).map((host) => `http://${host}:${freePort}`);
  if (!url) throw new Error("Connect this machine to a network that the phone can reach.");
  return { url, port: freePort, others };
}
