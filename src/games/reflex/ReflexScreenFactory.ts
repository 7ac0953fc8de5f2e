/*
 * Puts together the delegate that runs a reflex game around an already built screen model. The
 * timer, the learning timer and the delegate itself work on that one model, so what one changes
 * the others see. The event bus, observer and store come from the base factory.
 */
import { GameFactory } from "@/exercises/play/GameFactory";
import { TimerDelegate } from "@/exercises/play/TimerDelegate";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { TermBatchDelegate } from "../framework/fetching/TermBatchDelegate";
import type { ReflexScreenModel } from "./createReflexModel";
import { ReflexQuestionIterator } from "./ReflexQuestionIterator";
import { ReflexScreenDelegate } from "./ReflexScreenDelegate";

export class ReflexScreenFactory extends GameFactory {
  createScreenDelegate(screen: ReflexScreenModel): ReflexScreenDelegate {
    const { eventBus, observer } = this;
    const { rootStore } = this.props;
    const dialogDelegate = this.createGameDialogDelegate();
    // The dialog delegate is made once and used twice, directly and inside RequestDialogs, so both
    // go through the same object. The question iterator is new on each call, so no two delegates
    // share one.
    return new ReflexScreenDelegate(screen, new ReflexQuestionIterator(), {
      observer,
      batches: new TermBatchDelegate(eventBus, rootStore.setStore, "REFLEX"),
      timerDelegate: new TimerDelegate(observer, screen, () => true),
      dialogDelegate,
      requestDialogs: new RequestDialogs(dialogDelegate),
      navigatorDelegate: this.createNavigatorDelegate(),
      learningTimerDelegate: this.createLearningTimerDelegate(screen.observableLearningTimer),
      playGameWin: soundEffects.playGameWin,
    });
  }
}
