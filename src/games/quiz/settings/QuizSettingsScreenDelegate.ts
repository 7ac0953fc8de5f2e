/*
 * Saves the quiz settings when the screen is left, and opens the menus in which they are picked.
 * Picks go back to the caller through `onSelect` and are not stored one by one; `save` gathers
 * them from the screen model into a single settings object. The screen closes only when saving has
 * succeeded, so after a failure the choices are still there.
 */
import type { RequestDialogs } from "@/account/forms/RequestDialogs";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { LessonScreenStyle } from "@/ui-framework/styles/LessonScreenStyle";
import type { ObservableQuizSettingsScreen } from "../../framework/quiz/ObservableQuizSettingsScreen";
import type { QuizSettings, QuizSettingsDelegate } from "./QuizSettingsDelegate";
import { QuizSettingsScreenIds as Ids } from "./QuizSettingsScreenIds";

/**
 * The options of a menu, in the order in which they are listed.
 */
type Pairs<Value> = readonly (readonly [value: Value, label: string])[];

/** The choices stay on the screen until it is left: that saves them. */
export class QuizSettingsScreenDelegate {
  /**
   * Set when a save really starts and cleared only by a failure. It stays set after success, so
   * pressing back again while the screen closes does not save or dismiss a second time.
   */
  private isSaving = false;

  constructor(
    private readonly screen: ObservableQuizSettingsScreen,
    private readonly quizSettingsDelegate: QuizSettingsDelegate,
    private readonly requestDialogs: RequestDialogs,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  readonly save = (): void => {
    if (this.isSaving) return;
    const { selectedVocabularyPool, multipleChoiceSettings, writingSettings } = this.screen;
    const settings: QuizSettings = {
      vocabularyPool: selectedVocabularyPool as QuizSettings["vocabularyPool"],
      multipleChoiceQuizSize: multipleChoiceSettings.selectedQuizSize,
      writingQuizSize: writingSettings.selectedQuizSize,
      writingAutoShowKeyboard: writingSettings.selectedAutoShowKeyboard,
      writingHighlightOnError: writingSettings.selectedHighlightOnError,
    };
    this.quizSettingsDelegate.saveSettings(settings, {
      onSaving: () => {
        // Set before the dialog appears, and read again on success to tell whether there is a
        // dialog to take down.
        this.isSaving = true;
        this.requestDialogs.showWaiting(delegateStrings.saving);
      },
      onSaveSucceeded: () => {
        // Without a change nothing was shown.
        if (this.isSaving) this.requestDialogs.dismiss();
        // Runs without a change too, as the player still wants to leave.
        this.navigatorDelegate.dismissScreen();
      },
      onSaveFailed: (failure) => {
        // Cleared so that the next press on back can try again; otherwise `save` would return at
        // its first line and the screen could not be left this way.
        this.isSaving = false;
        this.requestDialogs.showFailure(failure, strings.SAVE_FAILED);
      },
    });
  };

  readonly showMultipleChoiceQuizSizeMenu = (
    pairs: Pairs<number>,
    selected: number,
    onSelect: (size: number) => void,
  ): void => this.showMenu(pairs, selected, onSelect, Ids.SELECT_MULTIPLE_CHOICE_QUIZ_SIZE_BTN);

  readonly showWritingQuizSizeMenu = (
    pairs: Pairs<number>,
    selected: number,
    onSelect: (size: number) => void,
  ): void => this.showMenu(pairs, selected, onSelect, Ids.SELECT_WRITING_QUIZ_SIZE_BTN);

  /**
   * Unlike the sizes, the pool gets its test id from the label, so the id follows the wording
   * shown.
   */
  readonly showVocabularyPoolMenu = (
    pairs: Pairs<string>,
    selected: string,
    onSelect: (pool: string) => void,
  ): void => this.showMenu(pairs, selected, onSelect, (_, label) => Ids.SELECT_VOCABULARY_POOL_BTN(label));

  /**
   * Shared by the three menus, which differ in the type of their values and in how a test id is
   * made.
   */
  private showMenu<Value extends string | number>(
    pairs: Pairs<Value>,
    selected: Value,
    onSelect: (value: Value) => void,
    makeId: (value: Value, label: string) => string,
  ): void {
    const createItem = (value: Value, text: string) => ({
      testID: makeId(value, text),
      text,
      // Passes the value on before closing the menu. The settings themselves stay unsaved until
      // the screen is left.
      onPress: () => {
        onSelect(value);
        this.navigatorDelegate.dismissLightBox();
      },
    });
    // Items are keyed by their value, and the selected one is named by the same key. With the
    // pairs 10 and 20 and 20 selected, the keys are 10 and 20 and `selectedIds` is [20].
    this.navigatorDelegate.showSelectionMenu(
      {
        title: delegateStrings.select,
        items: new Map(pairs.map(([value, label]) => [value, createItem(value, label)])),
        selectedIds: [selected],
      },
      LessonScreenStyle.LIGHT_BOX_SCREEN_STYLES,
    );
  }
}
