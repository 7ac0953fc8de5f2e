import { Grade } from "@/core/enums/Grade";

const { POOR, FAIR, GOOD, GREAT, SUPERB } = Grade;

/** Which grades a bar offers. */
export class ReviewGradeButtonDelegate {
  /** The lowest grade comes first. Three are offered for any count but 4 and 5. */
  getButtonsToShow(count: number): Grade[] {
    if (count === 4) return [POOR, FAIR, GOOD, SUPERB];
    return count === 5 ? [POOR, FAIR, GOOD, GREAT, SUPERB] : [POOR, GOOD, SUPERB];
  }
}
