/*
 * Puts a text on the clipboard without making the caller wait; success shows a toast and failure
 * is reported.
 */
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { clipboard } from "@/platform/clipboard";
import { showToast } from "@/ui-framework/messages/messages";

export function copySelection(text: string): void {
  clipboard.setText(text).then(
    () => showToast(strings.copied),
    (failure) => reportFailure(failure, "clipboard"),
  );
}
