/*
 * Checks that `offerLink` ignores schemes outside the allowed ones, and opens an allowed address
 * when the snack bar's action runs, not before.
 */
import { links } from "@/platform/links/index.node";
import { shownMessage } from "../messages/messages";
import { offerLink } from "./offerLink";

test("a page starts another app only with the learner's consent, and some never", () => {
  for (const address of ["tovi://word/cat", "sms:123", "intent://scan"]) offerLink(address);
  expect(shownMessage.get()).toBeNull();

  offerLink("tel:123");
  expect(links.state.opened).toEqual([]);
  const message = shownMessage.get();
  if (message?.kind === "snackBar") message.onAction?.();
  // No wait is needed: `openLink` reaches `links.open` before its first pause.
  expect(links.state.opened).toEqual(["tel:123"]);
});
