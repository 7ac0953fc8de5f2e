import { action, observable, observableRef } from "mobx";

/** What a learner types into a field of a form, and what is wrong with it until they change it. */
export class FormField {
  @observable private accessor text: string;
  @observableRef private accessor getReason: (() => string) | undefined;
  /** Counts, because a field may be asked for again while it still has the focus. */
  @observable accessor focusRequests = 0;

  /** `getMissing` says what belongs into the field, when it is needed and empty. */
  constructor(
    text = "",
    readonly getMissing?: () => string,
  ) {
    this.text = text;
  }

  get(): string {
    return this.text;
  }

  @action set(text: string): void {
    this.text = text;
    this.getReason = undefined;
  }

  /** A sentence that says what to do, in the language of the moment. */
  get error(): string | undefined {
    return this.getReason?.();
  }

  @action reject(getReason: () => string): void {
    this.getReason = getReason;
  }

  @action focus(): void {
    this.focusRequests++;
  }
}
