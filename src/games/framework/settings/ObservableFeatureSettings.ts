/*
 * Holds one observable switch for each kind of game, so that a view which reads one of them is
 * redrawn for that one alone. The values come from the caller: no default is filled in here, and
 * nothing is stored.
 */
import { observable } from "mobx";

/** Which games a set offers, as the learner changes it. */
export class ObservableFeatureSettings {
  @observable accessor spacedRepetitionEnabled: boolean;
  @observable accessor flashcardListeningEnabled: boolean;
  @observable accessor writingEnabled: boolean;
  @observable accessor quizEnabled: boolean;
  @observable accessor reflexEnabled: boolean;
  @observable accessor multiEnabled: boolean;
  @observable accessor speakingEnabled: boolean;
  @observable accessor wordConstructorEnabled: boolean;
  @observable accessor matchEnabled: boolean;
  @observable accessor atomEnabled: boolean;
  @observable accessor rearrangeEnabled: boolean;

  /**
   * Eleven booleans in a row, so the compiler can't notice two that are swapped: the fourth is the
   * quiz, the fifth reflex. Callers must keep to this order.
   */
  constructor(
    spacedRepetitionEnabled: boolean,
    flashcardListeningEnabled: boolean,
    writingEnabled: boolean,
    quizEnabled: boolean,
    reflexEnabled: boolean,
    multiEnabled: boolean,
    speakingEnabled: boolean,
    wordConstructorEnabled: boolean,
    matchEnabled: boolean,
    atomEnabled: boolean,
    rearrangeEnabled: boolean,
  ) {
    // A new switch needs an accessor, a parameter and a line here. With its parameter last, the
    // existing arguments keep their places.
    this.spacedRepetitionEnabled = spacedRepetitionEnabled;
    this.flashcardListeningEnabled = flashcardListeningEnabled;
    this.writingEnabled = writingEnabled;
    this.quizEnabled = quizEnabled;
    this.reflexEnabled = reflexEnabled;
    this.multiEnabled = multiEnabled;
    this.speakingEnabled = speakingEnabled;
    this.wordConstructorEnabled = wordConstructorEnabled;
    this.matchEnabled = matchEnabled;
    this.atomEnabled = atomEnabled;
    this.rearrangeEnabled = rearrangeEnabled;
  }
}
