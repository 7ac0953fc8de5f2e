import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import type { Game, GameScreenName } from "@/state/games/gameTable";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { DialogButtonRecord } from "@/ui-framework/dialogs/records/DialogButtonRecord";
import type { DialogRecord } from "@/ui-framework/dialogs/records/DialogRecord";
import { frameworkStrings } from "../frameworkStrings";
import { countPracticeLeft, type PracticeLeft } from "./countPracticeLeft";

type Names = readonly string[] | undefined;
type ChooseOtherGame = (screenName: GameScreenName, categoryNames: Names) => void;
/** Without names the learner goes on with all word books. */
type ChooseWordBook = (categoryNames: Names) => void;

const NO_TERMS = { testID: "FAILED_DIALOG", icon: Images.WONDER };

/** Terms wait, but the game can't ask for any of them. */
export interface Unfit {
  reason: string;
  /** The game: others may ask for the same terms. */
  screenName: ScreenName;
  /** Whether it could ask for those that don't wait. */
  canPlayForFun(): Promise<boolean>;
}

interface WaysOn {
  skill: TypeSkillGame;
  selectedCategoryNames: Names;
  unfit?: Unfit;
  onPlayNotPoint(): void;
  onPlayOtherGame: ChooseOtherGame;
  onChooseWordBook: ChooseWordBook;
}

/** Shows a learner who has run out of terms how to go on. */
export abstract class NotEnoughTermsDelegate {
  /** As counted for the last dialog. The store's counts are those from before the plays. */
  private counted: ReadonlyMap<string, ObservableCategory> | undefined;
  private _chooseGame: ChooseOtherGame | undefined;
  private chooseCategory: ChooseWordBook | undefined;

  constructor(
    protected readonly screen: Pick<
      ScreenTools,
      "dialogDelegate" | "navigatorDelegate" | "eventBus" | "rootStore"
    >,
  ) {}

  protected abstract fetchCategories(): Promise<ReadonlyMap<string, ObservableCategory>>;

  protected abstract getOfferedGames(): readonly Game[];

  getSkillHasDueSameCategory(skill: TypeSkillGame, selectedCategoryNames?: readonly string[]): PracticeLeft {
    return countPracticeLeft(
      this.counted ?? this.screen.rootStore.categoryStore.categories,
      skill,
      selectedCategoryNames,
    );
  }

  /** Whether somebody who has just joined finds the word books empty. */
  checkShowEmptyCategory(numberOfCategories: number, totalTerms: number): boolean {
    const createdAt = this.screen.rootStore.userStore.currentUser?.createdAt;
    const isNew = !createdAt || Date.now() - new Date(createdAt).getTime() <= get("timeCheckNewUser");
    return numberOfCategories <= get("numberWbCheckShowEmpty") && totalTerms <= 0 && isNew;
  }

  showNewUserEmptyCategory(): void {
    this.screen.dialogDelegate.confirm({
      ...NO_TERMS,
      title: strings.Your_wordbook_is_empty,
      message: strings.Your_wordbook_is_empty_desc,
      refusalID: "PLAY_AGAIN_BTN",
      answer: strings.OK_got_it,
      answerID: "CLOSE_DIALOG_BTN",
      onConfirm: () => {},
    });
  }

  /**
   * For a game of one skill: offers to play on, which leaves the words' levels alone, another word book or another
   * game, each only when it leads somewhere.
   */
  async showNotEnoughTermsDialog({ skill, selectedCategoryNames, unfit, ...ways }: WaysOn): Promise<void> {
    this._chooseGame = ways.onPlayOtherGame;
    this.chooseCategory = ways.onChooseWordBook;
    const left = await this.findPracticeLeft(skill, selectedCategoryNames);
    if (this.checkShowEmptyCategory(left.categories?.size ?? 0, left.totalCountAdd)) {
      this.showNewUserEmptyCategory();
      return;
    }
    const termsToPlay = selectedCategoryNames ? left.totalCountCurrent : left.totalCountAdd;
    const skills = unfit ? [skill, ...left.typeSkillGame] : left.typeSkillGame;
    const games = this.getOfferedGames().filter(
      ({ skill: reviewed, isOnlyPractice, screenName }) =>
        reviewed && skills.includes(reviewed) && !isOnlyPractice && screenName !== unfit?.screenName,
    );
    // A game that has looked into all of them finds nothing in a single one.
    const wordBooks = unfit && !selectedCategoryNames ? undefined : left.categories;
    const canPlayOn = termsToPlay > 0 && (!unfit || (await unfit.canPlayForFun()));
    const buttons: (DialogButtonRecord | false | undefined)[] = [
      canPlayOn && {
        testID: "PLAY_AGAIN_BTN",
        text: frameworkStrings.playOn,
        onPress: () => this.screen.dialogDelegate.dismiss(ways.onPlayNotPoint),
      },
      wordBooks !== undefined &&
        wordBooks.size > 0 && {
          testID: "CHOONSE_GAMES",
          text: strings.Choose_wordbook,
          onPress: this.chooseOtherCategoriesPopup(skill, wordBooks),
        },
      games.length > 0 && {
        testID: "OKAY_BTN",
        text: frameworkStrings.playAnotherGame,
        onPress: this.chooseGamesPopup(games, selectedCategoryNames),
      },
    ];
    const offered = buttons.filter((way) => !!way);
    const [title, message] = unfit
      ? [frameworkStrings.noneFits, unfit.reason]
      : termsToPlay > 0
        ? [frameworkStrings.allReviewed, frameworkStrings.allReviewedDesc]
        : [strings.Your_wordbook_is_empty, strings.not_word_added];
    this.show({
      title,
      message,
      verticalBtn: true,
      buttonList: [
        ...offered.map((way, index) => ({
          ...way,
          type: index === 0 ? ("save" as const) : ("cancel" as const),
        })),
        this.createCloseButton(strings.Close, "CLOSE_DIALOG_BTN"),
      ],
    });
  }

  /** For the game that mixes all skills. */
  async showNotEnoughTermsMixGameDialog(
    selectedCategoryNames: Names,
    onChooseWordBook: ChooseWordBook,
  ): Promise<void> {
    this.chooseCategory = onChooseWordBook;
    const left = await this.findPracticeLeft(TypeSkillGame.INPUT, selectedCategoryNames);
    if (this.checkShowEmptyCategory(left.categories?.size ?? 0, left.totalCountAdd)) {
      this.showNewUserEmptyCategory();
    } else if (left.categories && left.categories.size > 0) {
      const isEmpty = left.totalCountCurrent <= 0;
      this.screen.dialogDelegate.confirm({
        ...NO_TERMS,
        title: isEmpty ? strings.Your_wordbook_is_empty : strings.out_of_word_all_game_in_wb,
        message: isEmpty ? strings.Your_wordbook_is_empty_has_word_desc : "",
        refusalID: "PLAY_AGAIN_BTN",
        answer: strings.Choose_wordbook,
        answerID: "CHOONSE_GAMES",
        onConfirm: this.chooseOtherCategoriesPopup(TypeSkillGame.INPUT, left.categories),
      });
    } else {
      const hasNoWords = get("checkNotAddWord") && left.totalCountAdd <= 0;
      this.show({
        title: hasNoWords ? strings.No_words : strings.playFullSkill,
        message: hasNoWords ? strings.not_word_added : "",
        buttonList: [this.createCloseButton(hasNoWords ? strings.Close : strings.cancel, "CHOONSE_GAMES")],
      });
    }
  }

  /** Makes a button's handler that lets the learner pick one of the games. */
  chooseGamesPopup(games: readonly Game[], categoryNames: Names): () => void {
    return () =>
      this.screen.dialogDelegate.dismiss(() => {
        this.screen.navigatorDelegate.showLightBox(ScreenName.CHOOSE_GAME_LIGHT_BOX_SCREEN, {
          games,
          onClick: (screenName) => this._chooseGame?.(screenName, categoryNames),
        });
      });
  }

  /** Makes a button's handler that lets the learner pick one of the word books. */
  chooseOtherCategoriesPopup(
    skill: TypeSkillGame,
    categories: ReadonlyMap<string, ObservableCategory> | undefined,
  ): () => void {
    return () =>
      this.screen.dialogDelegate.dismiss(() => {
        if (!categories) return;
        this.screen.navigatorDelegate.showLightBox(ScreenName.CHOOSE_WORD_BOOK_LIGHT_BOX_SCREEN, {
          categories,
          typeSkill: skill,
          onClick: (name) => this.chooseCategory?.(name ? [name] : undefined),
        });
      });
  }

  /** The chosen word books have just had nothing for this game, whatever their counts say. */
  private async findPracticeLeft(skill: TypeSkillGame, selectedCategoryNames: Names): Promise<PracticeLeft> {
    this.counted = await this.fetchCategories().catch((failure) => {
      reportFailure(failure, "Counting the word books");
      return undefined;
    });
    const left = this.getSkillHasDueSameCategory(skill, selectedCategoryNames);
    for (const name of selectedCategoryNames ?? []) left.categories?.delete(name);
    return left;
  }

  private show(dialog: DialogRecord): void {
    this.screen.dialogDelegate.show({
      ...NO_TERMS,
      showCloseButton: false,
      closeOnTouchOutside: true,
      ...dialog,
    });
  }

  private createCloseButton(text: string, testID: string): DialogButtonRecord {
    return { testID, text, type: "cancel" as const, onPress: () => this.screen.dialogDelegate.dismiss() };
  }
}
