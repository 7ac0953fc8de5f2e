/*
 * Takes the settings of the server from the environment, starts it, prints where it can be reached
 * and closes it on a signal to stop. The environment files must be loaded before process.env is
 * taken apart below, since each variable is read only once.
 */
import { existsSync } from "node:fs";
import { createServer } from "./createServer";

// The build reads these files too. What is set already stays.
for (const file of [".env.local", ".env"]) if (existsSync(file)) process.loadEnvFile(file);

const { PORT, HOST, DATABASE, WEB_ROOT, PUBLIC_URL, ADMIN_EMAIL, UPLOAD_KEY, UPLOAD_SECRET } = process.env;
const { TRANSLATOR_URL, TRANSLATOR_KEY, AI_URL, AI_KEY, AI_MODEL } = process.env;

const server = await createServer({
  port: Number(PORT ?? 0),
  host: HOST,
  database: DATABASE ?? ".data/server.sqlite",
  publicUrl: PUBLIC_URL,
  webRoot: WEB_ROOT,
  adminEmail: ADMIN_EMAIL,
  uploadKey: UPLOAD_KEY,
  uploadSecret: UPLOAD_SECRET,
  translator: TRANSLATOR_URL ? { url: TRANSLATOR_URL, key: TRANSLATOR_KEY } : undefined,
  ai: AI_URL ? { url: AI_URL, key: AI_KEY, model: AI_MODEL } : undefined,
});

console.log(`Tovi is at ${server.url}`);
console.log(`Sign in with ${server.sampleAccount.email} and ${server.sampleAccount.password}`);
// A URL keeps the brackets around an IPv6 address, hence "[::1]". Any address that begins with
// 127. counts as this machine too.
if (!/^(localhost|127\.[\d.]+|\[::1\])$/.test(new URL(server.url).hostname)) {
  console.warn(
    "Everybody in this network can reach the server, without encryption, and sign in to the sample account.\n" +
      "Mail, forms and reports can be read only on this machine.",
  );
}

for (const signal of ["SIGINT", "SIGTERM"] as const) {
  process.once(signal, () => {
    // The process ends only after the server has closed. A second signal of the same kind finds no
    // handler and ends it at once.
    server.close().then(() => process.exit(0));
  });
}
