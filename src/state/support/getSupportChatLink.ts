import { env } from "@/core/config/env";
import type { ObservableUser } from "../user/ObservableUser";

/** The page of the support chat, which greets the learner by name. */
export function getSupportChatLink(user: ObservableUser | undefined): string {
  const { displayName = "", email = "", phone, phoneNumber, userId = "" } = user ?? {};
  const query = new URLSearchParams({ name: displayName, email, phone: phone ?? phoneNumber ?? "", userId });
  return `${env.SERVER_URL}/support-chat?${query}`;
}
