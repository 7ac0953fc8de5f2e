/*
 * Opens the confirmation dialog that stands between a menu choice and a change of status for word
 * books, words or clips. The kind of item and the target status pick a pair of texts from a table,
 * and the count goes with them into the title. The status itself is not touched here: the caller's
 * callback is handed to the dialog as onConfirm.
 */
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { countText } from "@/core/strings/countText";
import { strings } from "@/core/strings/strings";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { categoryStrings } from "../categoryStrings";

/**
 * Constants of their own, so that they can be computed keys in the tables and literal types in
 * PutAwayStatus.
 */
const { ARCHIVED, IGNORED, DELETED } = VocabularyStatus;

export type PutAwayStatus = typeof ARCHIVED | typeof IGNORED | typeof DELETED;

/** The question for one and for several. */
const getQuestions = () =>
  ({
    wordBooks: {
      [ARCHIVED]: [strings.archiveNWB_singular, strings.archiveNWB_plural],
      [IGNORED]: [strings.ignoreNWB_singular, strings.ignoreNWB_plural],
      [DELETED]: [strings.deleteNWB_singular, strings.deleteNWB_plural],
    },
    words: {
      [ARCHIVED]: [categoryStrings.archiveW_singular, categoryStrings.archiveW_plural],
      [IGNORED]: [strings.ignoreW_singular, strings.ignoreW_plural],
      [DELETED]: [categoryStrings.deleteW_singular, categoryStrings.deleteW_plural],
    },
    clips: {
      [ARCHIVED]: [categoryStrings.archiveC_singular, categoryStrings.archiveC_plural],
      [IGNORED]: [categoryStrings.ignoreC_singular, categoryStrings.ignoreC_plural],
      [DELETED]: [categoryStrings.deleteC_singular, categoryStrings.deleteC_plural],
    },
  }) as const;

interface Change {
  of: keyof ReturnType<typeof getQuestions>;
  count: number;
  to: PutAwayStatus;
  /** Which of them, where that does not go without saying. */
  message?: string;
}

/** Asks before what a touch too many would do to hundreds of words. */
export function confirmStatusChange(
  dialogDelegate: DialogDelegate,
  { of, count, to, message }: Change,
  onConfirm: () => void,
): void {
  // The pair is spread as singular, then plural: a count of 3 for words going to DELETED calls
  // countText(3, deleteW_singular, deleteW_plural).
  dialogDelegate.confirm({
    title: countText(count, ...getQuestions()[of][to]),
    message,
    answer: { [ARCHIVED]: strings.ArchiveCard, [IGNORED]: strings.ignoreCard, [DELETED]: strings.delete }[to],
    refusalID: "CLOSE_DIALOG_BTN",
    isDestructive: true,
    onConfirm,
  });
}
