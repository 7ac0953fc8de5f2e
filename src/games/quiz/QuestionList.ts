/** The questions of a quiz, one after the other. There is at least one. */
export class QuestionList<Question> {
  private index = 0;

  constructor(private readonly questions: readonly Question[]) {}

  current(): Question {
    const question = this.questions[this.index];
    if (!question) throw new Error("A quiz without questions was opened.");
    return question;
  }

  next(): Question {
    if (!this.isDone()) this.index++;
    return this.current();
  }

  previous(): Question {
    this.index = Math.max(this.index - 1, 0);
    return this.current();
  }

  /** The current question is the last one. */
  isDone(): boolean {
    return this.index >= this.questions.length - 1;
  }

  getNumberOfQuestions(): number {
    return this.questions.length;
  }
}
