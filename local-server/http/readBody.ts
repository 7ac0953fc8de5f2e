import type { IncomingMessage } from "node:http";
import type { FormFile } from "./FormFile";
import type { Route } from "./Route";
import { ServerError } from "./ServerError";

const megabyte = 1024 * 1024;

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
  const headers = { "content-type": request.headers["content-type"] ?? "" };
  // The phone's FormData, which the types know, cannot be read; Node's can.
  const form: unknown = await new Response(new Uint8Array(bytes), { headers }).formData();
  const fields: Record<string, string | FormFile | string[]> = {};
  for (const [name, value] of form as Iterable<[string, string | File]>) {
    const earlier = fields[name];
    // Several ticks under one question.
    if (typeof value === "string" && (typeof earlier === "string" || Array.isArray(earlier)))
      fields[name] = [earlier, value].flat();
    else if (typeof value === "string") fields[name] = value;
    else fields[name] = { name: value.name, type: value.type, bytes: Buffer.from(await value.arrayBuffer()) };
  }
  return fields;
}
