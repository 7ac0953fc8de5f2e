import { autorun, type IReactionDisposer, reaction, when } from "mobx";

/** Holds the reactions of one screen, which end together when it unmounts. */
export class Observer {
  private readonly disposers: IReactionDisposer[] = [];

  /** Runs the effect on every change of the expression's value, not for its first one. */
  reaction<Value>(expression: () => Value, effect: (value: Value) => void): void {
    this.disposers.push(reaction(expression, (value) => effect(value)));
  }

  /** Runs the effect once, as soon as the condition holds. */
  when(condition: () => boolean, effect: () => void): void {
    this.disposers.push(when(condition, effect));
  }

  autorun(effect: () => void): void {
    this.disposers.push(autorun(() => effect()));
  }

  unsubscribeAll(): void {
    for (const dispose of this.disposers.splice(0)) dispose();
  }
}
