import { links } from "@/platform/links";

/** Web, mail, phone and the app stores. Others could start something that the learner never asked for. */
const ALLOWED = /^(https?|mailto|tel|itms-apps|market):/i;

export const canOpenLink = (address: string): boolean => ALLOWED.test(address.trim());

/** Hands an address to the system. Rejects when it may not be opened, or nothing can open it. */
export async function openLink(address: string): Promise<void> {
  if (!canOpenLink(address)) throw new Error("Addresses of this kind are not opened");
  await links.open(address.trim());
}
