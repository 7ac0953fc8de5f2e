/*
 * Holds what the rating question needs while it is open: the step, the stars, the typed text and
 * whether sending is under way. It starts at RATE with no rating, and both getters follow from
 * ratePoint alone.
 */
import { computed, observable } from "mobx";
import { strings } from "@/core/strings/strings";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export enum RatingStep {
  RATE,
  REVIEW,
  FEEDBACK,
  THANKS,
}

const NOT_RATED = -1;

export class ObservableRatingScreen extends ObservableScreen {
  /** 1 to 5. */
  @observable accessor ratePoint = NOT_RATED;
  @observable accessor state = RatingStep.RATE;
  @observable accessor text = "";
  @observable accessor isSending = false;

  constructor(
    /** What the learner had done when asked. */
    readonly momentFrom?: string,
  ) {
    super();
  }

  get pointDesc(): string {
    const { IDontLikeIt, ItNeedsToImprove, ItsAverage, IReallyLikeIt, ILoveIt } = strings;
    const texts = [IDontLikeIt, ItNeedsToImprove, ItsAverage, IReallyLikeIt, ILoveIt];
    // A rating of 4 reads index 3, while -1 reads index -2, finds nothing and gives "none".
    return texts[this.ratePoint - 1] ?? "none";
  }

  @computed get canNext(): boolean {
    return this.ratePoint !== NOT_RATED;
  }
}
