import type { Random } from "./types";

const getBytes = (length: number) => crypto.getRandomValues(new Uint8Array(length));

function createUuid(): string {
  const bytes = getBytes(16);
  const digits = Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
  // One digit names the version, another the variant.
  const variant = "89ab"[(bytes[8] ?? 0) & 3];
  return digits.replace(/^(.{8})(.{4}).(.{3}).(.{3})/, `$1-$2-4$3-${variant}$4-`);
}

export const random: Random = {
  getBytes,
  // Browsers keep theirs from pages that come over plain HTTP, as from a computer in the same network.
  uuid: "randomUUID" in crypto ? () => crypto.randomUUID() : createUuid,
};
