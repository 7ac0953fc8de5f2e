// Starts the local server and the app with live reload: `node scripts/dev.mjs web`, `android` or `ios`.
import { networkInterfaces } from "node:os";
import process from "node:process";
import { findFreePort } from "./find-free-port.mjs";
import { load } from "./run.mjs";
import { startTool, waitForTool } from "./runTool.mjs";

const target = process.argv[2];
const port = String(await findFreePort(4748));
let host = "localhost";
if (target !== "web") {
  // Phones and emulators reach this machine by its address in the local network.
  host = Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === "IPv4" && !internal)?.address;
  if (!host) throw new Error("Connect this machine to a network that the phone can reach.");
  process.env.HOST = "0.0.0.0";
}
process.env.PORT = port;
await load("local-server/main.ts");

const command =
  target === "web" ? ["start", "--web", "--port", String(await findFreePort(4747))] : [`run:${target}`];
const app = startTool("expo", command, { env: { EXPO_PUBLIC_SERVER_URL: `http://${host}:${port}` } });
process.on("exit", () => app.kill());
process.exit(await waitForTool(app));
