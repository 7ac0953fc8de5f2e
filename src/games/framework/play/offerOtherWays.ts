import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { FetchVocabularyDelegate } from "../fetching/FetchVocabularyDelegate";
import type { SkillGameParams } from "./SkillGameParams";

type Names = readonly string[] | undefined;

interface Tools extends Pick<SkillGameParams, "onPlayOtherGame"> {
  fetchVocabularyDelegate: FetchVocabularyDelegate;
  navigatorDelegate: NavigatorDelegate;
  requestDialogs: RequestDialogs;
}

interface Ways {
  playForFun(): void;
  setCategories(names: Names): void;
  /** Follows either of them, once the dialog has gone. */
  start(): void;
}

/** There is nothing to play with: the learner can play for fun, take another word book, or another game. */
export function offerOtherWays(
  tools: Tools,
  skill: TypeSkillGame,
  names: Names,
  ways: Ways,
  unfit?: Parameters<FetchVocabularyDelegate["showNotEnoughTermsDialog"]>[5],
): void {
  const { fetchVocabularyDelegate, navigatorDelegate, requestDialogs, onPlayOtherGame } = tools;
  fetchVocabularyDelegate.showNotEnoughTermsDialog(
    skill,
    names,
    () => {
      ways.playForFun();
      requestDialogs.dismiss(ways.start);
    },
    (screenName, categoryNames) => {
      navigatorDelegate.dismissScreen();
      onPlayOtherGame?.(screenName, categoryNames);
    },
    (categoryNames) => {
      ways.setCategories(categoryNames);
      requestDialogs.dismiss(ways.start);
    },
    unfit,
  );
}
