import { computed, observable, observableRef, runInAction } from "mobx";
import type { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import { type Game, gameTable } from "@/exercises/gameTable";
import type { GameScreenName } from "@/exercises/play/GameScreenName";
import { getFeatureSettings } from "@/state/set/getFeatureSettings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { getOfferedGames } from "../getOfferedGames";
import type { InAppRatingDelegate } from "./InAppRatingDelegate";

type Names = readonly string[] | undefined;

/** Who has played so many rounds to their end in one go knows what they think of the app. */
const PLAYS_BEFORE_RATING = 3;

/** Gives way to the game that was asked for. Without one, it offers them all. */
export class LearnScreenDelegate {
  /** Undefined: all word books. */
  @observableRef accessor selectedCategoryNames: Names;
  /** The game that was asked for is on its way: the list would only flash by. */
  @observable accessor isOpening = false;
  private finishedPlays = 0;

  constructor(
    observer: Observer,
    private readonly setStore: Pick<ObservableSetStore, "currentSet" | "currentSetId">,
    private readonly inAppRatingDelegate: Pick<InAppRatingDelegate, "autoShow">,
    private readonly navigatorDelegate: NavigatorDelegate,
    selectedCategoryNames: Names,
    private readonly modeGame: ModeMixGame | undefined,
  ) {
    this.selectedCategoryNames = selectedCategoryNames;
    observer.reaction(
      () => setStore.currentSetId,
      () => {
        // The word books were those of the other language.
        this.selectedCategoryNames = undefined;
      },
    );
  }

  @computed get games(): readonly Game[] {
    return getOfferedGames(getFeatureSettings(this.setStore.currentSet));
  }

  readonly start = (): void => {
    const game = gameTable.find(({ mode }) => mode !== undefined && mode === this.modeGame);
    if (!game) return;
    this.setOpening(true);
    this.navigatorDelegate.replace(game.screenName, this.getGameParams(this.selectedCategoryNames), {
      onFailed: () => this.setOpening(false),
      onClosed: this.offerRating,
    });
  };

  readonly openGame = (
    screenName: GameScreenName,
    selectedCategoryNames = this.selectedCategoryNames,
  ): void => this.navigatorDelegate.push(screenName, this.getGameParams(selectedCategoryNames));

  /** For a learner who is back from the games. */
  readonly offerRating = (): void => {
    if (this.finishedPlays >= PLAYS_BEFORE_RATING) this.inAppRatingDelegate.autoShow("practice");
  };

  readonly showHelp = (): void => this.navigatorDelegate.push(ScreenName.SPACED_REPETITION_FAQ_SCREEN);

  readonly openSettings = (): void => this.navigatorDelegate.push(ScreenName.GAME_COMMON_SETTINGS_SCREEN);

  readonly back = (): void => this.navigatorDelegate.dismissScreen();

  private getGameParams(selectedCategoryNames: Names): SkillGameParams {
    return {
      selectedCategoryNames,
      onPlayOtherGame: (screenName, names) => {
        // Who goes straight on to another game is not back, and is not asked for a rating.
        this.finishedPlays = 0;
        this.openGame(screenName, names);
      },
      onPlayFinished: () => this.finishedPlays++,
    };
  }

  private setOpening(isOpening: boolean): void {
    runInAction(() => {
      this.isOpening = isOpening;
    });
  }
}
