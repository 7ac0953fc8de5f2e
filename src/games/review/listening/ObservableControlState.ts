/*
 * Holds observable playback choices; a new one starts unshuffled, without repeating, and not
 * paused.
 */
import { observable } from "mobx";
import { RepeatStatus } from "./RepeatStatus";

/** How the cards are played. */
export class ObservableControlState {
  @observable accessor isShuffle = false;
  @observable accessor isRepeat = RepeatStatus.NONE;
  @observable accessor isPause = false;
}
