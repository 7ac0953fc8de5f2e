import { randomBytes, scrypt, timingSafeEqual } from "node:crypto";
import { promisify } from "node:util";
import { ServerError } from "../http/ServerError";

export const MIN_PASSWORD_LENGTH = 8;

/** Slow on purpose, so it works on another thread: nobody else waits for it. */
const derive = promisify<string, Buffer, number, Buffer>(scrypt);

export async function hashPassword(password: string): Promise<string> {
  if (password.length < MIN_PASSWORD_LENGTH) {
    throw new ServerError("USER__WEAK_PASSWORD", `A password has at least ${MIN_PASSWORD_LENGTH} characters`);
  }
  const salt = randomBytes(16);
  return `${salt.toString("base64")}:${(await derive(password, salt, 32)).toString("base64")}`;
}

const nobody = `${randomBytes(16).toString("base64")}:${randomBytes(32).toString("base64")}`;

/** Takes the same time when there is no password to compare with, so that it tells nothing about accounts. */
export async function isPassword(password: string, stored: string | null | undefined): Promise<boolean> {
  const [salt = "", hash = ""] = (stored ?? nobody).split(":");
  const expected = Buffer.from(hash, "base64");
  const given = await derive(password, Buffer.from(salt, "base64"), expected.length);
  return timingSafeEqual(expected, given) && Boolean(stored);
}
