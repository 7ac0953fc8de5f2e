import { observable, observableRef } from "mobx";
import type { RolePlayPiece } from "../../framework/clips/getDataForRolePlay";
import type { SpeechEngine } from "../../speak/speech/SpeechEngine";
import { ObservableClipQuestionScreen } from "../frame/ObservableClipQuestionScreen";
import type { RecordedTurn } from "./RecordedTurn";

export type RolePlayTurn = RolePlayPiece & { answer: string };

export class ObservableRolePlayScreen extends ObservableClipQuestionScreen<RolePlayTurn> {
  /** The lines of each turn, with the words covered that are to be known by heart. */
  @observableRef accessor shownTexts: readonly (readonly string[])[] = [];
  /** Listens to the turn; each one has a recording of its own. */
  @observableRef accessor engine: SpeechEngine | undefined;
  /** How well the turn was understood, from 0 to 100; undefined where the device only records. */
  @observable accessor score: number | undefined;
  /** By turn. */
  readonly recordings = observable.map<number, RecordedTurn>(undefined, { deep: false });
  /** All turns are said: the clip plays with the learner's voice. */
  @observable accessor finishRolePlay = false;
  /** The turn whose recording is heard; -1 for none. */
  @observable accessor playingTurn = -1;
  @observable accessor saving: "no" | "busy" | "failed" | "done" = "no";
}
