import { createHash } from "node:crypto";
import { pageScript } from "@/reader/web/bridge/pageScript";

/** An article's frame inherits the policy of the app's page, and carries the reader's script within itself. */
const readerScript = `'sha256-${createHash("sha256").update(pageScript).digest("base64")}'`;

/** Only the app's own code runs in its page: no `javascript:` address, no foreign or inline script, no `eval`. */
export const pagePolicy = [
  `script-src 'self' 'wasm-unsafe-eval' ${readerScript}`,
  "object-src 'none'",
  "frame-ancestors 'self'",
].join("; ");
