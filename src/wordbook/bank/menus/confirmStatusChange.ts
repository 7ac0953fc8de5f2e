import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { bankStrings } from "../bankStrings";

const { ARCHIVED, IGNORED, DELETED } = VocabularyStatus;

export type PutAwayStatus = typeof ARCHIVED | typeof IGNORED | typeof DELETED;

/** The question for one and for several. Clips and clip books are asked about alike. */
const getQuestions = () => ({
  wordBooks: {
    [ARCHIVED]: [strings.archiveNWB_singular, strings.archiveNWB_plural],
    [IGNORED]: [strings.ignoreNWB_singular, strings.ignoreNWB_plural],
    [DELETED]: [strings.deleteNWB_singular, strings.deleteNWB_plural],
  },
  words: {
    [ARCHIVED]: [bankStrings.archiveW_singular, bankStrings.archiveW_plural],
    [IGNORED]: [strings.ignoreW_singular, strings.ignoreW_plural],
    [DELETED]: [bankStrings.deleteW_singular, bankStrings.deleteW_plural],
  },
  clips: {
    [ARCHIVED]: [bankStrings.archiveSelected],
    [IGNORED]: [bankStrings.ignoreSelected],
    [DELETED]: [bankStrings.deleteSelected],
  },
});

interface Change {
  of: keyof ReturnType<typeof getQuestions>;
  count: number;
  to: PutAwayStatus;
}

/** Asks before what a touch too many would do to hundreds of words. */
export function confirmStatusChange(
  dialogDelegate: DialogDelegate,
  { of, count, to }: Change,
  onConfirm: () => void,
): void {
  const [singular = "", plural = singular] = getQuestions()[of][to];
  dialogDelegate.confirm({
    title: formatString(count > 1 ? plural : singular, count),
    answer: { [ARCHIVED]: strings.ArchiveCard, [IGNORED]: strings.ignoreCard, [DELETED]: strings.delete }[to],
    refusalID: "CLOSE_DIALOG_BTN",
    isDestructive: true,
    onConfirm,
  });
}
