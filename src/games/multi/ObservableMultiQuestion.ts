import { type IObservableValue, observable, observableRef } from "mobx";

/** `Answer` is what the game offers to pick from: texts, unless a game says otherwise. */
export class ObservableMultiQuestion<Answer = string> {
  @observable accessor questionId: string;
  @observable accessor vocabularyTerm: string;
  /** The sentence around the term, which the game reads aloud. */
  @observable accessor transcript: string;
  /** In the order shown. */
  @observableRef accessor randomAnswers: readonly Answer[];
  /** What the question shows; empty when it shows the sentence. */
  @observable accessor correctMeaning: string;
  @observable accessor audio_f: string;
  @observable accessor audio_m: string;
  @observable accessor type: string | undefined;
  /** A poll has no right answer: each pick is a vote. */
  @observable accessor isPoll: boolean;
  /** The votes by answer, once they are counted. */
  @observableRef accessor dataResultPoll: readonly unknown[] = [];
  readonly showResultPoll: IObservableValue<boolean> = observable.box(false);

  constructor(
    questionId: string,
    vocabularyTerm: string,
    transcript: string,
    randomAnswers: readonly Answer[],
    correctMeaning: string,
    audio_f: string,
    audio_m: string,
    type?: string,
    isPoll = false,
  ) {
    this.questionId = questionId;
    this.vocabularyTerm = vocabularyTerm;
    this.transcript = transcript;
    this.randomAnswers = randomAnswers;
    this.correctMeaning = correctMeaning;
    this.audio_f = audio_f;
    this.audio_m = audio_m;
    this.type = type;
    this.isPoll = isPoll;
  }
}
