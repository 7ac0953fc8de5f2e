import { observable, observableRef } from "mobx";
import type { SpeakingQuestion } from "@/exercises/speaking/SpeakingQuestion";
import { ObservableSpokenClipScreen } from "../frame/ObservableClipGameScreen";
import type { RolePlayPiece } from "../questions/getDataForRolePlay";

/** What the learner said in place of a speaker. */
export type RecordedTurn = {
  /** A file on the device, or an address once it has been uploaded. */
  path: string;
  /** The file that it was recorded to; empty for a turn out of a saved audio book. */
  audioPath: string;
  /** When the speaker said it: milliseconds from the start of the video. */
  cueStart: number;
  cueEnd: number;
  /** The seconds that the recording lasts. */
  currentTime: number;
};

export type RolePlayTurn = RolePlayPiece & { answer: string };

export class ObservableRolePlayVideoGameScreen extends ObservableSpokenClipScreen<RolePlayTurn> {
  /** The lines of each turn, with the words covered that are to be known by heart. */
  @observableRef accessor transcriptArrDisplay: readonly (readonly string[])[] = [];
  /** Listens to the turn; each one has a recording of its own. */
  @observableRef accessor speakingQuestion: SpeakingQuestion | undefined;
  /** By turn. */
  readonly pathAudioArr = observable.map<number, RecordedTurn>(undefined, { deep: false });
  /** All turns are said: the clip plays with the learner's voice. */
  @observable accessor finishRolePlay = false;
  /** Single turns are recorded again: each leads back to the preview. */
  @observable accessor isModifyMode = false;
  /** The turn whose recording is heard; -1 for none. */
  @observable accessor currentIndexAudioPath = -1;
  /** "done" while the library has all that was recorded. */
  @observable accessor saving: "no" | "busy" | "failed" | "done" = "no";

  /** The learner's recordings in the order of the clip, each with the place of its turn. */
  get recordedTurns(): [number, RecordedTurn][] {
    return [...this.pathAudioArr].sort(([first], [second]) => first - second);
  }
}
