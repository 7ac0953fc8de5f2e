import { get } from "@/core/config/remoteSettings";

/** Dictionaries may have moved to another domain since their list was written. */
export function toStoreAddress(address: string): string {
  const from = get("domainOfflineForm");
  return from ? address.replace(from, () => get("domainOfflineTo")) : address;
}
