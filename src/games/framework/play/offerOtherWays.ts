import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { FetchVocabularyDelegate } from "../fetching/FetchVocabularyDelegate";
import type { Unfit } from "../fetching/NotEnoughTermsDelegate";
import type { SkillGameParams } from "./SkillGameParams";

type Names = readonly string[] | undefined;

interface Tools {
  fetchVocabularyDelegate: FetchVocabularyDelegate;
  navigatorDelegate: NavigatorDelegate;
  requestDialogs: RequestDialogs;
  /** What the game was opened with. */
  params: Pick<SkillGameParams, "closeOpener" | "onPlayOtherGame">;
}

interface Ways {
  skill: TypeSkillGame;
  /** The chosen word books. */
  names: Names;
  unfit?: Unfit;
  playForFun(): void;
  setCategories(names: Names): void;
  /** Follows either of them, once the dialog has gone. */
  start(): void;
}

/** There is nothing to play with: the learner can play for fun, take another word book, or another game. */
export function offerOtherWays(
  { fetchVocabularyDelegate, navigatorDelegate, requestDialogs, params }: Tools,
  { skill, names, unfit, playForFun, setCategories, start }: Ways,
): void {
  void fetchVocabularyDelegate.showNotEnoughTermsDialog({
    skill,
    selectedCategoryNames: names,
    unfit,
    onPlayNotPoint: () => {
      playForFun();
      requestDialogs.dismiss(start);
    },
    onPlayOtherGame: (screenName, categoryNames) => {
      const { closeOpener, onPlayOtherGame } = params;
      if (onPlayOtherGame) {
        navigatorDelegate.dismissScreen();
        onPlayOtherGame(screenName, categoryNames);
        return;
      }
      const next = { selectedCategoryNames: categoryNames, closeOpener };
      navigatorDelegate.replace(screenName, next, { onFailed() {}, onClosed() {} });
    },
    onChooseWordBook: (categoryNames) => {
      setCategories(categoryNames);
      requestDialogs.dismiss(start);
    },
  });
}
