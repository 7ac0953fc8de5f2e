import { observable, observableRef } from "mobx";

export class ObservableWordConstructorQuestion<Piece = string> {
  @observable accessor questionId: string;
  @observable accessor vocabularyTerm: string;
  /** The address of the term's picture; may be empty. */
  @observable accessor image: string;
  /** The sentence around the term, which the game reads aloud. */
  @observable accessor transcript: string;
  /** The pieces that the term is built from. */
  @observableRef accessor words: readonly Piece[];
  /** The clue. */
  @observable accessor meaning: string;
  @observable accessor audio_f: string;
  @observable accessor audio_m: string;
  @observable accessor hideExtend: boolean | undefined;

  constructor(
    questionId: string,
    vocabularyTerm: string,
    image: string,
    transcript: string,
    words: readonly Piece[],
    meaning: string,
    audio_f: string,
    audio_m: string,
    hideExtend?: boolean,
  ) {
    this.questionId = questionId;
    this.vocabularyTerm = vocabularyTerm;
    this.image = image;
    this.transcript = transcript;
    this.words = words;
    this.meaning = meaning;
    this.audio_f = audio_f;
    this.audio_m = audio_m;
    this.hideExtend = hideExtend;
  }
}
