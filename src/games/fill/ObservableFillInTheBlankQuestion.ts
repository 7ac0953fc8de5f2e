import { observable, observableRef } from "mobx";

export class ObservableFillInTheBlankQuestion {
  @observable accessor questionId: string;
  /** The answer to type. */
  @observable accessor vocabularyTerm: string;
  /** The sentence around the term, which the game reads aloud. */
  @observable accessor transcript: string;
  /** The clue. */
  @observable accessor meaning: string;
  @observable accessor audio_f: string;
  @observable accessor audio_m: string;
  /** Other words with the meaning that is shown. They are not wanted, but no mistake. */
  @observableRef accessor answersMore: readonly string[] | undefined;

  /** The third value is for callers that build all questions alike: nothing reads it. */
  constructor(
    questionId: string,
    vocabularyTerm: string,
    _unread: unknown,
    transcript: string,
    meaning: string,
    audio_f: string,
    audio_m: string,
    answersMore?: readonly string[],
  ) {
    this.questionId = questionId;
    this.vocabularyTerm = vocabularyTerm;
    this.transcript = transcript;
    this.meaning = meaning;
    this.audio_f = audio_f;
    this.audio_m = audio_m;
    this.answersMore = answersMore;
  }
}
