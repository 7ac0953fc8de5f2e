/*
 * Takes in files and gives them out over HTTP, while `context.files` stores and finds them. Bytes
 * arrive either in a form, stored at once under a random name, or by PUT to an address that was
 * signed beforehand for a chosen key. The PUT route knows no account: key, expiry and owner come
 * from the address itself, and count only because the signature covers all three.
 */
import { z } from "zod";
import { LOCAL_UPLOAD_KEY } from "@/core/config/createRawEnv";
import { integer, record, text } from "@/core/validator/rules";
import { formFile } from "../http/FormFile";
import { fileReply, mimeTypeOf } from "../http/fileReply";
import { route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import type { Service } from "../Service";
import { checkUploadKey } from "./FileStore";

/**
 * In seconds, like `expires`; `context.now()` counts milliseconds, hence the division and the
 * multiplication by 1000 below.
 */
const signedAddressLifetime = 10 * 60;
/** Pictures, sounds, films and documents. */
const SHOWN_TYPES = /^(image|audio|video)\/|^text\/(plain|csv)|^application\/pdf/;

export const filesService: Service = {
  routes: {
    "POST /content/upload-image": route({
      access: "optional",
      bodyKind: "form",
      body: record({ files: formFile, key: text.optional(), keyUpload: text.optional() }),
      handle: ({ context: { files, options }, account, body, origin }) => {
        // The form's `key` is the secret to compare, not the key of the file, which `saveForm`
        // makes up.
        checkKey(account, body.key, options.uploadKey ?? LOCAL_UPLOAD_KEY);
        const file = files.saveForm(body.files, account);
        return { ...file, url: `${origin}${file.path}` };
      },
    }),

    "POST /content/get-sign-url": route({
      access: "optional",
      body: record({
        key: text,
        type: text,
        keyUpload: z.enum(["getSignUrl", "certify"]),
        secretKeyCli: z.string().optional(),
      }),
      handle: ({ context, account, body: { key, secretKeyCli }, origin }) => {
        checkUploadKey(key, account);
        checkKey(account, secretKeyCli, context.options.uploadSecret);
        const expires = Math.floor(context.now() / 1000) + signedAddressLifetime;
        const owner = account?.id ?? "";
        // The PUT route rebuilds this text to verify it, so both must keep the same order and
        // spacing. A checked key has no spaces, so the three parts cannot run into each other.
        const signature = context.secret.sign("upload", `${key} ${expires} ${owner}`);
        const query = new URLSearchParams({ expires: String(expires), owner, signature });
        return { url: `${origin}/media/${key}?${query}` };
      },
    }),

    "PUT /media/:key*": route({
      access: "anyone",
      query: record({ expires: integer, owner: z.string(), signature: text }),
      bodyKind: "bytes",
      body: z.instanceof(Buffer),
      handle: ({ context, params: { key = "" }, query: { expires, owner, signature }, body }) => {
        const isSigned = context.secret.verify("upload", `${key} ${expires} ${owner}`, signature);
        // The expiry second itself is already too late: with `expires` 1000, an upload at
        // 1,000,000 ms is refused.
        if (!isSigned || expires * 1000 <= context.now()) {
          throw new ServerError("USER__FORBIDDEN", "The address is not signed, or no longer valid");
        }
        // With undefined, `save` looks up no account and stores the file without an owner.
        context.files.save(key, body, owner || undefined);
        return {};
      },
    }),

    "GET /media/:key*": route({
      access: "anyone",
      handle: ({ context, params: { key = "" }, headers }) => {
        const file = context.files.find(key);
        if (!file) throw new ServerError("GENERAL__NOT_FOUND", "There is no such file");
        // Anybody may upload, so no page or script among the files may act in the name of the app.
        const type = mimeTypeOf(file.path);
        return fileReply(file.path, file.stats, headers, {
          "content-type": SHOWN_TYPES.test(type) ? type : "application/octet-stream",
          "content-security-policy": "sandbox",
        });
      },
    }),
  },
};

/** An account may upload; so may whoever holds the key that this server is set up with. */
function checkKey(
  account: object | undefined,
  given: string | undefined,
  expected: string | undefined,
): void {
  // When no key is set up, `expected` is undefined; comparing alone would then let in a caller who
  // gave none.
  if (account || (expected && given === expected)) return;
  throw new ServerError("USER__FORBIDDEN", "Neither an account nor the right key");
}
