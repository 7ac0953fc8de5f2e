import { sharing } from "@/platform/sharing";
import type { ShareContent } from "@/platform/sharing/types";

/** Opens the share sheet. Never rejects. */
export async function openShare(options: ShareContent): Promise<{ app?: string; error?: unknown }> {
  try {
    return (await sharing.share(options)) ?? { error: "User did not share" };
  } catch (error) {
    return { error };
  }
}
