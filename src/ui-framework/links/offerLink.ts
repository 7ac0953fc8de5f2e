import { formatString } from "@/core/strings/formatString";
import { reportFailure } from "@/core/utils/reportFailure";
import { showSnackBar } from "../messages/messages";
import { linkStrings } from "./linkStrings";
import { canOpenLink, openLink } from "./openLink";

const LONGEST_SHOWN = 48;

/** For an address that a web page wants opened: the learner decides. A page that keeps asking blocks nothing. */
export function offerLink(address: string): void {
  if (!canOpenLink(address)) return;
  const shown = address.length > LONGEST_SHOWN ? `${address.slice(0, LONGEST_SHOWN)}…` : address;
  showSnackBar({
    text: formatString(linkStrings.wantsOtherApp, shown),
    actionText: linkStrings.open,
    onAction: () => void openLink(address).catch((failure) => reportFailure(failure, "Link of a page")),
  });
}
