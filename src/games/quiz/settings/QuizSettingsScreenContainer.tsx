/*
 * Sets up the quiz settings screen so that leaving it saves the choices. The model is filled once
 * from the current settings, the view edits that model, and the delegate writes it back. The
 * button in the top bar and the system's back action both go through the delegate's `save`, which
 * closes the screen itself.
 */
import { RequestDialogs } from "@/account/forms/RequestDialogs";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { LessonScreenStyle } from "@/ui-framework/styles/LessonScreenStyle";
import { createBackButton } from "@/ui-framework/topBar/createBackButton";
import { ObservableQuizSettingsScreen } from "../../framework/quiz/ObservableQuizSettingsScreen";
import { QuizSettingsDelegate } from "./QuizSettingsDelegate";
import { QuizSettingsScreen } from "./QuizSettingsScreen";
import { QuizSettingsScreenDelegate } from "./QuizSettingsScreenDelegate";
import { QuizSettingsScreenIds } from "./QuizSettingsScreenIds";

export const QuizSettingsScreenContainer = defineScreen({
  name: ScreenName.QUIZ_SETTINGS_SCREEN,
  styles: createScreenStyles(LessonScreenStyle, ScreenName.QUIZ_SETTINGS_SCREEN, {
    testID: QuizSettingsScreenIds.TOP_BAR,
    // A swipe would close the screen without a word, and forget the choices.
    base: { popGesture: false },
  }),
  // Copies the settings into the screen's own state. What is picked afterwards changes only this
  // copy, until `save` hands it to a settings delegate.
  model: ({ componentId, eventBus, props }) => {
    const settings = new QuizSettingsDelegate(eventBus, props.rootStore.setStore).getCurrentSettings();
    return new ObservableQuizSettingsScreen(
      settings.vocabularyPool,
      { selectedQuizSize: settings.multipleChoiceQuizSize },
      {
        selectedQuizSize: settings.writingQuizSize,
        selectedAutoShowKeyboard: settings.writingAutoShowKeyboard,
        selectedHighlightOnError: settings.writingHighlightOnError,
      },
      componentId,
      ScreenName.QUIZ_SETTINGS_SCREEN,
      null,
    );
  },
  // Builds its own settings delegate on the same set store that the model was read from, so saving
  // goes to the place the values came from. The dialogs report the progress and failure of that
  // save.
  delegate: ({ eventBus, observer, props, observableScreen, screenFactory, navigatorDelegate }) => {
    const dialogDelegate = screenFactory.createDialogDelegate(LessonScreenStyle.LIGHT_BOX_SCREEN_STYLES);
    return new QuizSettingsScreenDelegate(
      observableScreen,
      new QuizSettingsDelegate(eventBus, props.rootStore.setStore),
      new RequestDialogs(dialogDelegate, props.observableLightBox, observer),
      navigatorDelegate,
    );
  },
  // `save` can be passed on bare, since it is an arrow function that keeps its `this`.
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar(strings.QUIZ_SETTINGS, createBackButton(screenDelegate.save)),
  view: ({ themeStore, observableScreen, screenDelegate }) => (
    <QuizSettingsScreen theme={themeStore.theme} screen={observableScreen} delegate={screenDelegate} />
  ),
  // Reports the press as handled, because closing is left to `save`. It dismisses the screen only
  // after success; closing right here would take the choices away before a failure could be shown.
  onBack: ({ screenDelegate }) => {
    screenDelegate.save();
    return true;
  },
});
