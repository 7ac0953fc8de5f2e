import { links } from "@/platform/links";

/** Web, mail, phone and the app stores. Others could start something that the learner never asked for. */
const ALLOWED = /^(https?|mailto|tel|itms-apps|market):/i;

/** Hands an address to the system. Rejects when it may not be opened, or nothing can open it. */
export async function openLink(address: string): Promise<void> {
  const trimmed = address.trim();
  if (!ALLOWED.test(trimmed)) throw new Error("Addresses of this kind are not opened");
  await links.open(trimmed);
}
