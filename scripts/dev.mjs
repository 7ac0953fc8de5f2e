// Starts the local server and the app with live reload: `node scripts/dev.mjs web`, `android` or `ios`. Further
// arguments go to Expo: `npm run ios -- --device`.
import { existsSync } from "node:fs";
import { networkInterfaces } from "node:os";
import process from "node:process";
import { findFreePort } from "./find-free-port.mjs";
import { findServerAddress } from "./findServerAddress.mjs";
import { load } from "./run.mjs";
import { startTool, waitForTool } from "./runTool.mjs";

const [target, ...further] = process.argv.slice(2);
const isPhone = target !== "web";

// Expo reads these files too, but lets the address that it is handed here win. What is set first stays.
for (const file of [".env.development.local", ".env.local", ".env.development", ".env"])
  if (existsSync(file)) process.loadEnvFile(file);

const { url, port, others } = findServerAddress({
  given: process.env.EXPO_PUBLIC_SERVER_URL,
  isPhone,
  freePort: await findFreePort(4748),
  interfaces: networkInterfaces(),
});
if (port) {
  if (isPhone) process.env.HOST = "0.0.0.0";
  process.env.PORT = String(port);
  await load("local-server/main.ts");
}
console.log(`The app asks ${url}`);
if (others.length > 0)
  console.log(`If the phone can't reach that, set EXPO_PUBLIC_SERVER_URL to ${others.join(" or ")}`);

const command = isPhone ? [`run:${target}`] : ["start", "--web", "--port", String(await findFreePort(4747))];
const app = startTool("expo", [...command, ...further], { env: { EXPO_PUBLIC_SERVER_URL: url } });
process.on("exit", () => app.kill());
process.exit(await waitForTool(app));
