import { observable } from "mobx";
import type { GameCommonSettings } from "./GameCommonSettingsDelegate";

/** What the games of a set have in common, as the learner changes it. */
export class ObservableGameCommonSettings implements GameCommonSettings {
  @observable accessor autoplayAudio: GameCommonSettings["autoplayAudio"];
  /** While on, the games show videos of their answers instead of reading the sentence around them aloud. */
  @observable accessor autoplayVideo: GameCommonSettings["autoplayVideo"];
  /** The hours that level 1 waits. */
  @observable accessor initialInterval: GameCommonSettings["initialInterval"];
  /** Terms per game. */
  @observable accessor maxLimit: GameCommonSettings["maxLimit"];
  /** Which side of a card is asked. */
  @observable accessor reviewStrategy: GameCommonSettings["reviewStrategy"];
  /** Which terms come first. */
  @observable accessor reviewPriority: GameCommonSettings["reviewPriority"];
  /** 3, 4 or 5. */
  @observable accessor feedbackButtons: GameCommonSettings["feedbackButtons"];
  @observable accessor autoShowKeyboard: GameCommonSettings["autoShowKeyboard"];
  @observable accessor highlightOnError: GameCommonSettings["highlightOnError"];
  /** Which terms a quiz draws from. */
  @observable accessor vocabularyPool: GameCommonSettings["vocabularyPool"];

  constructor(
    autoplayAudio: GameCommonSettings["autoplayAudio"],
    autoplayVideo: GameCommonSettings["autoplayVideo"],
    initialInterval: GameCommonSettings["initialInterval"],
    maxLimit: GameCommonSettings["maxLimit"],
    reviewStrategy: GameCommonSettings["reviewStrategy"],
    reviewPriority: GameCommonSettings["reviewPriority"],
    feedbackButtons: GameCommonSettings["feedbackButtons"],
    autoShowKeyboard: GameCommonSettings["autoShowKeyboard"],
    highlightOnError: GameCommonSettings["highlightOnError"],
    vocabularyPool: GameCommonSettings["vocabularyPool"],
  ) {
    this.autoplayAudio = autoplayAudio;
    this.autoplayVideo = autoplayVideo;
    this.initialInterval = initialInterval;
    this.maxLimit = maxLimit;
    this.reviewStrategy = reviewStrategy;
    this.reviewPriority = reviewPriority;
    this.feedbackButtons = feedbackButtons;
    this.autoShowKeyboard = autoShowKeyboard;
    this.highlightOnError = highlightOnError;
    this.vocabularyPool = vocabularyPool;
  }
}
