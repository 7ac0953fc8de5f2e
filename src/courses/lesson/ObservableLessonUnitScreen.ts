/*
 * Screen state that adds one lesson's word state to what the base screen model holds.
 */
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableLessonWords } from "./ObservableLessonWords";

export class ObservableLessonUnitScreen extends ObservableScreen {
  readonly words = new ObservableLessonWords();
}
