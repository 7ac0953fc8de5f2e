import { runInAction } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import { skillTable } from "@/exercises/skills/skillTable";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { FetchVocabularyDelegate } from "../../framework/fetching/FetchVocabularyDelegate";
import type { GameTerm } from "../../framework/fetching/formatGameTerms";
import { frameworkStrings } from "../../framework/frameworkStrings";
import { chooseWordBook } from "../../framework/play/chooseWordBook";
import { offerOtherWays } from "../../framework/play/offerOtherWays";
import type { SkillGameParams } from "../../framework/play/SkillGameParams";
import { saveLatestGame } from "../../framework/play/saveLatestGame";
import type { ObservableReviewStartScreen } from "./ObservableReviewStartScreen";
import type { ReviewKind } from "./ReviewKind";

interface Tools {
  navigatorDelegate: NavigatorDelegate;
  requestDialogs: RequestDialogs;
  fetchVocabularyDelegate: FetchVocabularyDelegate;
  /** Asked at each start. */
  settingsDelegate: {
    getCurrentSettings(): { initialInterval: number; limit: number; reviewPriority: ReviewPriority };
  };
  onPlayOtherGame: SkillGameParams["onPlayOtherGame"];
}

/** Fetches the terms of each lesson, and opens it. Lessons come back here for the next one. */
export class ReviewStartDelegate {
  private isFetching = false;

  constructor(
    private readonly screen: ObservableReviewStartScreen,
    private readonly tools: Tools,
    private readonly kind: Pick<ReviewKind, "screenName" | "skill" | "game" | "lessonScreen" | "canAsk">,
  ) {}

  readonly startLesson = (priority?: ReviewPriority): void => {
    if (this.isFetching) return;
    this.isFetching = true;
    const { screen, tools, kind } = this;
    const { initialInterval, limit, reviewPriority } = tools.settingsDelegate.getCurrentSettings();
    RemoteLogger.logEvent("kest_game_start", { where: "review", game: kind.game });
    saveLatestGame(kind.screenName);
    const { fetchVocabularyDelegate } = tools;
    const fetch: FetchVocabularyDelegate["inputFetch"] =
      fetchVocabularyDelegate[skillTable[kind.skill].fetch].bind(fetchVocabularyDelegate);
    fetch(
      priority ?? reviewPriority,
      initialInterval,
      screen.selectedCategoryNames?.slice(),
      limit,
      screen.isPlayNotPoint,
      {
        onFetching: () => {},
        onFetchSucceeded: this.openLesson,
        onFetchFailed: this.showFailure,
        canAsk: kind.canAsk,
      },
      undefined,
      screen.vocabularyStatus,
    );
  };

  readonly selectCategory = (): void =>
    chooseWordBook(this.tools.navigatorDelegate, this.screen, (names) => this.screen.setCategories(names));

  readonly back = (): void => this.tools.navigatorDelegate.dismissScreen();

  private readonly openLesson = (vocabularyList: readonly GameTerm[]): void => {
    this.isFetching = false;
    const { selectedCategoryNames, isPlayNotPoint } = this.screen;
    if (vocabularyList.length === 0) {
      const { screenName } = this.kind;
      this.offerOtherWays({ reason: frameworkStrings.noMeaning, screenName, canPlayForFun: !isPlayNotPoint });
      return;
    }
    this.tools.navigatorDelegate.push(this.kind.lessonScreen, {
      vocabularyList,
      selectedCategoryNames: selectedCategoryNames?.slice(),
      isPlayNotPoint,
      startLesson: this.startLesson,
    });
  };

  private readonly showFailure = (failure: Failure): void => {
    this.isFetching = false;
    if (failure.errorCode === skillTable[this.kind.skill].notEnough) this.offerOtherWays();
    else this.tools.requestDialogs.showFailure(failure);
  };

  private offerOtherWays(unfit?: Parameters<typeof offerOtherWays>[4]): void {
    const { screen, tools, kind } = this;
    const ways = {
      playForFun: () =>
        runInAction(() => {
          screen.isPlayNotPoint = true;
        }),
      setCategories: (names: readonly string[] | undefined) => screen.setCategories(names),
      start: () => this.startLesson(),
    };
    offerOtherWays(tools, kind.skill, screen.selectedCategoryNames?.slice(), ways, unfit);
  }
}
