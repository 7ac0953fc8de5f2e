import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { type Game, gameTable } from "@/state/games/gameTable";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { DialogButtonRecord } from "@/ui-framework/dialogs/records/DialogButtonRecord";
import { LessonWordsDelegate } from "../../lesson/LessonWordsDelegate";
import { CountsTermDelegate } from "./CountsTermDelegate";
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
  readonly words: LessonWordsDelegate;
  private readonly countsTermDelegate: CountsTermDelegate;

  constructor(private readonly screen: OpenScreen<CourseGameReviewParams, ObservableCourseGameReview>) {
    const lesson = { lesson: screen.passedProps, isComplete: true, isInGame: true };
    this.words = new LessonWordsDelegate(screen, screen.observableScreen.words, lesson);
    this.countsTermDelegate = new CountsTermDelegate(screen);
  }

  /** Counts anew with each word that is saved, and with each word book that is chosen. */
  start(): void {
    const { activeBook } = this.screen.observableScreen.words;
    void this.words.start();
    this.screen.observer.reaction(
      () => `${activeBook.wordCheckAdded.size} ${activeBook.selectedCategory}`,
      () => void this.screen.passedProps.onWordSaved().then(() => this.count()),
    );
    void this.count();
  }

  /** Back to the course, which the learner should not leave without a word by oversight. */
  readonly goOn = (): Promise<void> => this.showPopupConfirmAddWord(() => this.back());

  /** For each skill that has words in the chosen word book, the first of its games. */
  get games(): { game: Game; count: number }[] {
    const counts = Object.entries(this.screen.observableScreen.counts ?? {});
    return counts.flatMap(([counted, count]) => {
      const game = gameTable.find(({ skill }) => String(skill) === counted);
      return game && count > 0 ? [{ game, count }] : [];
    });
  }

  /** Nothing waits in the chosen word book, but in another. */
  get offersOtherWords(): boolean {
    const { isReviewWordAll, isReviewWordByCategory } = this.screen.passedProps;
    return (
      isReviewWordAll &&
      !(this.screen.observableScreen.counts ? this.games.length > 0 : isReviewWordByCategory)
    );
  }

  readonly play = ({ screenName }: Game): void => {
    const { selectedCategory } = this.screen.observableScreen.words.activeBook;
    this.back({ screenName, selectedCategoryNames: [selectedCategory] });
  };

  /** The mixed game takes the words that any skill has. */
  readonly playOtherWords = (): void => this.back({ screenName: ScreenName.MIX_GAME_SCREEN });

  private async count(): Promise<void> {
    const { observableScreen } = this.screen;
    const { selectedCategory } = observableScreen.words.activeBook;
    if (!selectedCategory) return;
    const number = ++this.rounds;
    const counts = await this.countsTermDelegate.fetchSpaceDueAndNewByCategory([selectedCategory]);
    runInAction(() => {
      if (counts && number === this.rounds) observableScreen.counts = counts;
    });
  }

  private back(game?: ReviewGame): void {
    if (this.isLeft) return;
    this.isLeft = true;
    this.screen.navigatorDelegate.dismissScreen();
    this.screen.passedProps.onBack(game);
  }

  readonly showPopupConfirmAddWord = async (onContinue: () => void): Promise<void> => {
    const { userId } = this.screen.rootStore.userStore.existingCurrentUser;
    const { totalAddWords } = this.screen.rootStore.learningInfoStore.learningState;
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
        this.screen.dialogDelegate.dismiss();
      },
    });
    const stopReminding = () => {
      void remember(shown + numCheckShowRemind);
      onContinue();
    };
    this.screen.dialogDelegate.showCustomDialog({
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
