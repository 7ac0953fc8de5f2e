type Link = "up" | "down" | "losing answers to uploads" | "failing at uploads";

/** Stands between simulated devices and a server: each device has an address of its own, which a test can cut off. */
export function createTestInternet() {
  const realFetch = globalThis.fetch;
  const links = new Map<string, Link>();
  const internet = {
    /** Where the server is now. */
    serverUrl: "",
    /** Called for each request that gets through, before the server is asked. */
    onRequest: (_path: string): void => {},
    /** May hold the server's answer back, or give another in its place. */
    onReply: async (_path: string, reply: Response): Promise<Response> => reply,
    connect(device: string, link: Link = "up"): string {
      links.set(device, link);
      return `http://${device}`;
    },
    close: () => {
      globalThis.fetch = realFetch;
    },
  };
  globalThis.fetch = async (input, init) => {
    const { host, pathname, search } = new URL(String(input));
    const link = links.get(host);
    if (!link) return realFetch(input, init);
    if (link === "down") throw new TypeError("fetch failed");
    if (link === "failing at uploads" && pathname.includes("/upload-"))
      return Response.json({}, { status: 503 });
    internet.onRequest(pathname);
    const reply = await realFetch(`${internet.serverUrl}${pathname}${search}`, init);
    if (link === "losing answers to uploads" && init?.method === "POST") throw new TypeError("fetch failed");
    return internet.onReply(pathname, reply);
  };
  return internet;
}
