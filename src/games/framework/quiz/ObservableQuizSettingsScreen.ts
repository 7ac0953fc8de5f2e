/*
 * Holds what the learner edits on the quiz settings screen: one pool of terms for both kinds of
 * quiz, and a record of settings for each kind.
 */
import { observable, observableRef } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableTopBar } from "@/ui-framework/models/ObservableTopBar";

export interface MultipleChoiceQuizSettings {
  selectedQuizSize: number;
}

export interface WritingQuizSettings {
  selectedQuizSize: number;
  selectedAutoShowKeyboard: boolean;
  selectedHighlightOnError: boolean;
}

export class ObservableQuizSettingsScreen extends ObservableScreen {
  /** Which terms the quizzes draw from. */
  @observable accessor selectedVocabularyPool: string;
  /**
   * Tracks only the reference. The fields are tracked because the constructor wraps the record, so
   * a record assigned later must be wrapped with `observable` too, or changes to its fields go
   * unseen.
   */
  @observableRef accessor multipleChoiceSettings: MultipleChoiceQuizSettings;
  @observableRef accessor writingSettings: WritingQuizSettings;

  constructor(
    selectedVocabularyPool: string,
    multipleChoiceSettings: MultipleChoiceQuizSettings,
    writingSettings: WritingQuizSettings,
    componentId: string,
    screenName: ScreenName,
    topBar: ObservableTopBar | null,
  ) {
    super(componentId, screenName, topBar);
    this.selectedVocabularyPool = selectedVocabularyPool;
    // Their fields are changed in place, and observed.
    this.multipleChoiceSettings = observable(multipleChoiceSettings);
    // `observable` copies a plain object, so edits here leave the caller's record as it was.
    this.writingSettings = observable(writingSettings);
  }
}
