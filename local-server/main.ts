import { createServer } from "./createServer";

const { PORT, HOST, DATABASE, WEB_ROOT, ADMIN_EMAIL, UPLOAD_KEY, UPLOAD_SECRET } = process.env;

const server = await createServer({
  port: Number(PORT ?? 0),
  host: HOST,
  database: DATABASE ?? ".data/server.sqlite",
  webRoot: WEB_ROOT,
  adminEmail: ADMIN_EMAIL,
  uploadKey: UPLOAD_KEY,
  uploadSecret: UPLOAD_SECRET,
});

console.log(`listening on ${server.url}`);
console.log(`sample account: ${server.sampleAccount.email} ${server.sampleAccount.password}`);
if (!/^(localhost|127\.[\d.]+|\[::1\])$/.test(new URL(server.url).hostname)) {
  console.warn(
    "Everybody in this network can reach the server, without encryption, and sign in to the sample account.\n" +
      "Mail, forms and reports can be read only on this machine.",
  );
}

for (const signal of ["SIGINT", "SIGTERM"] as const) {
  process.once(signal, () => {
    server.close().then(() => process.exit(0));
  });
}
