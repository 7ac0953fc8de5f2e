import { reportFailure } from "@/core/utils/reportFailure";
import { clipboard } from "@/platform/clipboard";
import { showToast } from "@/ui-framework/messages/messages";

/** Copies a text, and says so when it is done. */
export async function copyClipboard(text: string, notice: string): Promise<void> {
  if (!text) return;
  try {
    await clipboard.setText(text);
    showToast(notice);
  } catch (failure) {
    reportFailure(failure, "clipboard");
  }
}
