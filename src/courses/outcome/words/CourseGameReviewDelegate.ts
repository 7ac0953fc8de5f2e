import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { type Game, gameTable } from "@/exercises/gameTable";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { DialogButtonRecord } from "@/ui-framework/dialogs/records/DialogButtonRecord";
import type { LessonWordsDelegate } from "../../lesson/LessonWordsDelegate";
import type { CountsTermDelegate } from "./CountsTermDelegate";
import type {
  CourseGameReviewParams,
  ObservableCourseGameReview,
  ReviewGame,
} from "./ObservableCourseGameReview";

/** So many reminders are shown to a learner at most. */
const numCheckShowRemind = 10;

const getKey = (userId: string) => `ADD_WORDS_REMINDERS_${userId}`;

/** How often a learner was reminded to save the words of a lesson. */
const wordReminders = {
  async count(userId: string): Promise<number> {
    return Number(await KeyValueStorage.getString(getKey(userId))) || 0;
  },

  async set(userId: string, count: number): Promise<void> {
    await KeyValueStorage.saveString(getKey(userId), String(count));
  },
};

/** Who has saved so many words knows how it is done. */
const maxAddWord = 100;
/** After so many reminders the learner may ask for an end of them. */
const TIRED = 2;

/** Goes over the words of a lesson that was just played. */
export class CourseGameReviewDelegate {
  /** Only the last count is shown. */
  private rounds = 0;
  private isLeft = false;

  constructor(
    private readonly params: CourseGameReviewParams,
    private readonly observableScreen: ObservableCourseGameReview,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogDelegate: Pick<DialogDelegate, "showCustomDialog" | "dismiss">,
    private readonly stores: Pick<RootStores, "userStore" | "learningInfoStore">,
    readonly words: LessonWordsDelegate,
    private readonly countsTermDelegate: CountsTermDelegate,
    private readonly observer: Observer,
  ) {}

  /** Counts anew with each word that is saved, and with each word book that is chosen. */
  start(): void {
    const { activeBook } = this.observableScreen.words;
    void this.words.start();
    this.observer.reaction(
      () => `${activeBook.wordCheckAdded.size} ${activeBook.selectedCategory}`,
      () => void this.params.onWordSaved().then(() => this.count()),
    );
    void this.count();
  }

  /** Back to the course, which the learner should not leave without a word by oversight. */
  readonly goOn = (): Promise<void> => this.showPopupConfirmAddWord(() => this.back());

  /** For each skill that has words in the chosen word book, the first of its games. */
  get games(): { game: Game; count: number }[] {
    const counts = Object.entries(this.observableScreen.counts ?? {});
    return counts.flatMap(([counted, count]) => {
      const game = gameTable.find(({ skill }) => String(skill) === counted);
      return game && count > 0 ? [{ game, count }] : [];
    });
  }

  /** Nothing waits in the chosen word book, but in another. */
  get offersOtherWords(): boolean {
    const { isReviewWordAll, isReviewWordByCategory } = this.params;
    return (
      isReviewWordAll && !(this.observableScreen.counts ? this.games.length > 0 : isReviewWordByCategory)
    );
  }

  readonly play = ({ screenName }: Game): void => {
    const { selectedCategory } = this.observableScreen.words.activeBook;
    this.back({ screenName, selectedCategoryNames: [selectedCategory] });
  };

  /** The mixed game takes the words that any skill has. */
  readonly playOtherWords = (): void => this.back({ screenName: ScreenName.MIX_GAME_SCREEN });

  private async count(): Promise<void> {
    const { observableScreen } = this;
    const { selectedCategory } = observableScreen.words.activeBook;
    if (!selectedCategory) return;
    const number = ++this.rounds;
    await this.countsTermDelegate.fetchSpaceDueAndNewByCategory([selectedCategory], (counts) =>
      runInAction(() => {
        if (number === this.rounds) observableScreen.counts = counts;
      }),
    );
  }

  private back(game?: ReviewGame): void {
    if (this.isLeft) return;
    this.isLeft = true;
    this.navigatorDelegate.dismissScreen();
    this.params.onBack(game !== undefined, game, true, false);
  }

  readonly showPopupConfirmAddWord = async (onContinue: () => void): Promise<void> => {
    const { userId } = this.stores.userStore.existingCurrentUser;
    const { totalAddWords } = this.stores.learningInfoStore.learningState;
    const { num, len } = this.words.numberAdd();
    const shown = await wordReminders.count(userId).catch(() => 0);
    if (totalAddWords >= maxAddWord || shown >= numCheckShowRemind || len === 0 || num > 0) {
      onContinue();
      return;
    }
    const remember = (count: number) =>
      wordReminders.set(userId, count).catch((failure) => reportFailure(failure, "Word reminders"));
    // Closing the dialog without an answer is an answer too: the learner wants to go on.
    let answer = onContinue;
    const createButton = (
      testID: string,
      text: string,
      onPress: () => void,
      type: DialogButtonRecord["type"] = "border",
    ): DialogButtonRecord => ({
      testID,
      text,
      type,
      onPress: () => {
        answer = onPress;
        this.dialogDelegate.dismiss();
      },
    });
    const stopReminding = () => {
      void remember(shown + numCheckShowRemind);
      onContinue();
    };
    this.dialogDelegate.showCustomDialog({
      title: strings.Adding_words_review_title,
      message: strings.Adding_words_review_desc,
      icon: Images.EGG_MAN_DELETE,
      verticalBtn: true,
      closeOnTouchOutside: true,
      onClose: () => answer(),
      buttonList: [
        createButton("BTN-ADD-ALL", strings.Add_all_words, () => void this.words.addAll(), "save"),
        createButton("BTN-ADD-ALL", strings.Choose_words_to_add, () => {}),
        createButton("BTN-THEM-ALL", strings.I_know_them_all, onContinue),
        ...(shown >= TIRED
          ? [createButton("BTN-DONT-REMIND", strings.Dont_remind_again, stopReminding, "text")]
          : []),
      ],
    });
    await remember(shown + 1);
  };
}
