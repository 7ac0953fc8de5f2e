import { Feedback } from "@/core/enums/Feedback";

const { POOR, FAIR, GOOD, GREAT, SUPERB } = Feedback;

/** Which grades a feedback bar offers. */
export class ReviewFeedbackButtonDelegate {
  /** The lowest grade comes first. Three are offered for any count but 4 and 5. */
  getButtonsToShow(count: number): Feedback[] {
    if (count === 4) return [POOR, FAIR, GOOD, SUPERB];
    return count === 5 ? [POOR, FAIR, GOOD, GREAT, SUPERB] : [POOR, GOOD, SUPERB];
  }
}
