import { createServer } from "node:net";

const listen = (port) =>
  new Promise((resolve, reject) => {
    const server = createServer();
    server.once("error", reject);
    server.listen(port, "127.0.0.1", () => {
      const found = server.address().port;
      server.close(() => resolve(found));
    });
  });

/** The wanted port, or any free one when it is taken. */
export const findFreePort = (wanted) => listen(wanted).catch(() => listen(0));
