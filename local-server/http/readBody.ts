import type { IncomingMessage } from "node:http";
import type { FormFile } from "./FormFile";
import type { Route } from "./Route";
import { ServerError } from "./ServerError";

const megabyte = 1024 * 1024;
const MOST_FIELDS = 500;

export async function readBody(request: IncomingMessage, kind: Route["bodyKind"] = "json"): Promise<unknown> {
  const bytes = await readBytes(request, (kind === "json" ? 10 : 50) * megabyte);
  if (kind === "bytes") return bytes;
  try {
    return kind === "json" ? JSON.parse(bytes.toString("utf8")) : await readForm(request, bytes);
  } catch {
    throw new ServerError("GENERAL__INVALID_DATA", kind === "json" ? "body: not JSON" : "body: not a form");
  }
}

async function readBytes(request: IncomingMessage, limit: number): Promise<Buffer> {
  const tooLarge = new ServerError("GENERAL__TOO_LARGE", `body: over ${limit / megabyte} MB`);
  if (Number(request.headers["content-length"]) > limit) throw tooLarge;
  const chunks: Buffer[] = [];
  let size = 0;
  // The connection has to outlive a refusal, or the caller never reads it.
  for await (const chunk of request.iterator({ destroyOnReturn: false })) {
    size += chunk.length;
    if (size > limit) throw tooLarge;
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

async function readForm(
  request: IncomingMessage,
  bytes: Buffer,
): Promise<Record<string, string | FormFile | string[]>> {
  const type = request.headers["content-type"] ?? "";
  // Reading a form with very many fields takes long, and nobody else is answered meanwhile.
  if (hasManyFields(type, bytes)) throw new Error("The form has too many fields");
  // The phone's FormData, which the types know, cannot be read; Node's can.
  const form: unknown = await new Response(new Uint8Array(bytes), {
    headers: { "content-type": type },
  }).formData();
  const fields = Map.groupBy(form as Iterable<[string, string | File]>, ([name]) => name);
  const values = [...fields].map(async ([name, entries]) => [
    name,
    await readField(entries.map(([, value]) => value)),
  ]);
  return Object.fromEntries(await Promise.all(values));
}

function hasManyFields(type: string, bytes: Buffer): boolean {
  const boundary = /boundary="?([^";]+)/i.exec(type)?.[1];
  const separator = boundary ? `--${boundary}` : "&";
  let count = 0;
  for (let place = bytes.indexOf(separator); place >= 0 && count <= MOST_FIELDS; count++)
    place = bytes.indexOf(separator, place + separator.length);
  return count > MOST_FIELDS;
}

/** Several texts are the ticks under one question. Of files, the last one counts. */
async function readField(values: readonly (string | File)[]): Promise<string | FormFile | string[]> {
  const last = values.at(-1)!;
  if (typeof last !== "string")
    return { name: last.name, type: last.type, bytes: Buffer.from(await last.arrayBuffer()) };
  const texts = values.filter((value) => typeof value === "string");
  return texts.length > 1 ? texts : last;
}
