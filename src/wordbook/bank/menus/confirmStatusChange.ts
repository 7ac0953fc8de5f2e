/*
 * Builds and shows the question that comes before terms or books are put away, and leaves the
 * change itself to the callback that runs on confirmation.
 */
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { countText } from "@/core/strings/countText";
import { strings } from "@/core/strings/strings";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { bankStrings } from "../bankStrings";

const { ARCHIVED, IGNORED, DELETED } = VocabularyStatus;

/**
 * Leaves out the statuses that have no question, so that each lookup by status below finds an
 * entry.
 */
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
      [ARCHIVED]: [bankStrings.archiveW_singular, bankStrings.archiveW_plural],
      [IGNORED]: [strings.ignoreW_singular, strings.ignoreW_plural],
      [DELETED]: [bankStrings.deleteW_singular, bankStrings.deleteW_plural],
    },
    clips: {
      [ARCHIVED]: [bankStrings.archiveC_singular, bankStrings.archiveC_plural],
      [IGNORED]: [bankStrings.ignoreC_singular, bankStrings.ignoreC_plural],
      [DELETED]: [bankStrings.deleteC_singular, bankStrings.deleteC_plural],
    },
  }) as const;

interface Change {
  /**
   * Taken from the keys of the question table, so a new kind needs no more than a new entry there.
   */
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
  // The kind and status pick a pair of texts, and the count decides between them: for words,
  // DELETED and 3, countText receives 3 with the singular and the plural of deleteW. The answer
  // button is picked by the same status, so title and button agree.
  dialogDelegate.confirm({
    title: countText(count, ...getQuestions()[of][to]),
    message,
    answer: { [ARCHIVED]: strings.ArchiveCard, [IGNORED]: strings.ignoreCard, [DELETED]: strings.delete }[to],
    refusalID: "CLOSE_DIALOG_BTN",
    isDestructive: true,
    onConfirm,
  });
}
