/*
 * Base for factories of card lessons: it gets the settings, orders the terms by their review
 * strategy, and adds card tools to those every review lesson has. A subclass says which settings
 * delegate to use.
 */
import type { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { ReviewLessonFactory } from "../lesson/ReviewLessonFactory";
import type { CardLessonTools } from "./CardLessonTools";
import type { ObservableSpacedRepetitionLessonScreen } from "./ObservableSpacedRepetitionLessonScreen";
import { ReviewActionMenuDelegate } from "./ReviewActionMenuDelegate";
import { ReviewIterator } from "./ReviewIterator";

interface CardSettings {
  initialInterval: number;
  reviewStrategy: ReviewStrategy;
}

export abstract class CardLessonFactory<Settings extends CardSettings> extends ReviewLessonFactory {
  /**
   * Must stand before `cards`, whose initializer reads the strategy from it. The strategy is read
   * once, at construction.
   */
  readonly settingsDelegate = this.createSettingsDelegate();
  /** The model starts with the first of them, the delegate goes on. */
  readonly cards = new ReviewIterator(
    this.props.passedProps.vocabularyList,
    this.settingsDelegate.getCurrentSettings().reviewStrategy,
  );

  /**
   * Called while the base class is still being constructed, so an implementation cannot rely on
   * fields its own subclass initializes.
   */
  protected abstract createSettingsDelegate(): { getCurrentSettings(): Settings };

  protected createCardTools(screen: ObservableSpacedRepetitionLessonScreen): CardLessonTools {
    const { eventBus, props, cards } = this;
    // The example speaker reports to its own state box, apart from the one for the term, so the
    // two audio buttons can show their activity separately.
    return {
      ...this.createTools(screen, TypeSkillGame.INPUT, this.settingsDelegate),
      cards,
      exampleSpeaker: new GameSpeaker(
        new SpeakDelegate(props.rootStore),
        props.rootStore.setStore,
        screen.speakExamState,
      ),
      actionMenuDelegate: new ReviewActionMenuDelegate(
        eventBus,
        props.observableLightBox,
        this.createNavigatorDelegate(),
      ),
    };
  }
}
