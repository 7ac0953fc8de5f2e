import { ActionType } from "@/core/actions/ActionType";
import { strings } from "@/core/strings/strings";
import { getMeanings } from "@/state/terms/meanings";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { frameworkStrings } from "../frameworkStrings";

/** There is something to review, but nothing that this game can play with. Takes the place of a waiting dialog. */
export const showCantPlayDialog = (
  requestDialogs: Pick<RequestDialogs, "showEnd">,
  message = strings.notEnoughWordsToPlay,
  title = strings.cantPlayGame,
): void =>
  requestDialogs.showEnd((dialogDelegate) =>
    dialogDelegate.show({
      title,
      message,
      showCloseButton: true,
      closeOnTouchOutside: true,
    }),
  );

/** As many words as tell whether one lacks its meaning. */
const SAMPLE = 20;

/** For games that ask for meanings: more words don't help where those that are there have none. */
export async function explainTooFew(
  { eventBus, rootStore }: Pick<ScreenTools, "eventBus" | "rootStore">,
  requestDialogs: Pick<RequestDialogs, "showEnd">,
  selectedCategoryNames: readonly string[] | undefined,
): Promise<void> {
  const choice = { setId: rootStore.setStore.existingCurrentSetId, selectedCategoryNames, limit: SAMPLE };
  const { vocabularyList } = await eventBus
    .request(ActionType.GAME__FETCH_VOCABULARY, choice)
    .catch(() => ({ vocabularyList: [] }));
  const lacksMeaning = vocabularyList.some((term) => getMeanings(term).length === 0);
  if (lacksMeaning)
    showCantPlayDialog(requestDialogs, frameworkStrings.addMeanings, frameworkStrings.noneFits);
  else showCantPlayDialog(requestDialogs);
}
