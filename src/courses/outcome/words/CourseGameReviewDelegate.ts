import { ScreenName } from "@/core/enums/ScreenName";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { DialogButtonRecord } from "@/ui-framework/dialogs/records/DialogButtonRecord";
import type { LessonWordsDelegate } from "../../lesson/LessonWordsDelegate";
import type { CourseGameReviewParams, ObservableCourseGameReview } from "./ObservableCourseGameReview";
import { MAX_REMINDERS, wordReminders } from "./wordReminders";

/** Who has saved so many words knows how it is done. */
const MAX_ADD_WORD = 100;
/** After so many reminders the learner may ask for an end of them. */
const TIRED = 2;

/** Goes over the words of a lesson that was just played. */
export class CourseGameReviewDelegate {
  constructor(
    private readonly params: CourseGameReviewParams,
    private readonly observableScreen: ObservableCourseGameReview,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogDelegate: Pick<DialogDelegate, "showCustomDialog" | "dismiss">,
    private readonly stores: Pick<RootStores, "userStore" | "learningInfoStore">,
    readonly words: LessonWordsDelegate,
  ) {}

  /** Back to the course, which the learner should not leave without a word by oversight. */
  readonly goOn = (): Promise<void> =>
    this.showPopupConfirmAddWord(() => {
      this.navigatorDelegate.dismissScreen();
      this.params.onBack();
    });

  readonly practise = (): void => {
    const { wbSelected } = this.observableScreen.words.activeBook;
    this.navigatorDelegate.push(ScreenName.SPACED_REPETITION_SCREEN, { selectedCategoryNames: [wbSelected] });
  };

  readonly showPopupConfirmAddWord = async (onContinue: () => void): Promise<void> => {
    const { userId } = this.stores.userStore.existingCurrentUser;
    const { totalAddWords } = this.stores.learningInfoStore.learningState;
    const { num, len } = this.words.numberAdd();
    const shown = await wordReminders.count(userId).catch(() => 0);
    if (totalAddWords >= MAX_ADD_WORD || shown >= MAX_REMINDERS || len === 0 || num > 0) {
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
      void remember(shown + MAX_REMINDERS);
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
        createButton("BTN-CHOOSE-WORDS", strings.Choose_words_to_add, () => {}),
        createButton("BTN-THEM-ALL", strings.I_know_them_all, onContinue),
        ...(shown >= TIRED
          ? [createButton("BTN-DONT-REMIND", strings.Dont_remind_again, stopReminding, "text")]
          : []),
      ],
    });
    await remember(shown + 1);
  };
}
