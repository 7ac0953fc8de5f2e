import { strings } from "@/core/strings/strings";
import { sharing } from "@/platform/sharing";
import type { ShareContent } from "@/platform/sharing/types";
import { showToast } from "../messages/messages";

/** Opens the share sheet. Never rejects. */
export async function openShare(options: ShareContent): Promise<{ app?: string; error?: unknown }> {
  try {
    const result: { app?: string } | null = await sharing.share(options);
    if (!result) return { error: "User did not share" };
    // No sheet has opened that would show it.
    if (result.app === "clipboard") showToast(strings.copied);
    return result;
  } catch (error) {
    return { error };
  }
}
