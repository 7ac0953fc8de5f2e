import { computed, observable, observableRef, runInAction } from "mobx";
import type { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { type Game, type GameScreenName, gameTable } from "@/state/games/gameTable";
import { getFeatureSettings } from "@/state/set/getFeatureSettings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { getOfferedGames } from "../getOfferedGames";
import { InAppRatingDelegate } from "./InAppRatingDelegate";

type Names = readonly string[] | undefined;

export interface LearnParams {
  /** Absent: all word books. */
  selectedCategoryNames?: Names;
  /** The game that opens in the place of this screen. */
  modeGame?: ModeMixGame;
}

export class ObservableLearnScreen extends ObservableScreen {
  /** Undefined: all word books. */
  @observableRef accessor selectedCategoryNames: Names;
  /** The game that was asked for is on its way: the list would only flash by. */
  @observable accessor isOpening = false;
}

/** Who has played so many rounds to their end in one go knows what they think of the app. */
const PLAYS_BEFORE_RATING = 3;

/** Gives way to the game that was asked for. Without one, it offers them all. */
export class LearnScreenDelegate {
  private readonly inAppRatingDelegate: InAppRatingDelegate;
  private finishedPlays = 0;

  constructor(private readonly screen: OpenScreen<LearnParams, ObservableLearnScreen>) {
    const { observableScreen, observer, passedProps, rootStore } = screen;
    const { setStore } = rootStore;
    const setCategories = (names: Names) =>
      runInAction(() => {
        observableScreen.selectedCategoryNames = names;
      });
    this.inAppRatingDelegate = new InAppRatingDelegate(screen);
    setCategories(passedProps.selectedCategoryNames);
    observer.reaction(
      () => setStore.currentSetId,
      // The word books were those of the other language.
      () => setCategories(undefined),
    );
  }

  @computed get games(): readonly Game[] {
    return getOfferedGames(getFeatureSettings(this.screen.rootStore.setStore.currentSet));
  }

  readonly start = (): void => {
    const { navigatorDelegate, observableScreen, passedProps } = this.screen;
    const { modeGame } = passedProps;
    const game = gameTable.find(({ mode }) => mode !== undefined && mode === modeGame);
    if (!game) return;
    this.setOpening(true);
    navigatorDelegate.replace(game.screenName, this.getGameParams(observableScreen.selectedCategoryNames), {
      onFailed: () => this.setOpening(false),
      onClosed: this.offerRating,
    });
  };

  readonly openGame = (
    screenName: GameScreenName,
    selectedCategoryNames = this.screen.observableScreen.selectedCategoryNames,
  ): void => this.screen.navigatorDelegate.push(screenName, this.getGameParams(selectedCategoryNames));

  /** For a learner who is back from the games. */
  readonly offerRating = (): void => {
    if (this.finishedPlays >= PLAYS_BEFORE_RATING) this.inAppRatingDelegate.autoShow("practice");
  };

  readonly showHelp = (): void => this.screen.navigatorDelegate.push(ScreenName.SPACED_REPETITION_FAQ_SCREEN);

  readonly openSettings = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.GAME_COMMON_SETTINGS_SCREEN);

  readonly back = (): void => this.screen.navigatorDelegate.dismissScreen();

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
      this.screen.observableScreen.isOpening = isOpening;
    });
  }
}
