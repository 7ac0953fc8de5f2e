import { Platform } from "react-native";
import { Emitter, replaceNativeModule } from "./replaceNativeModule";

/** The one that was made last. */
export let nativePlayer: VideoPlayer;

class VideoPlayer extends Emitter {
  status: "loading" | "readyToPlay" = "readyToPlay";
  playing = false;
  private rate = 1;
  private isMeantToPlay = false;

  constructor() {
    super();
    nativePlayer = this;
  }

  get playbackRate() {
    return this.rate;
  }

  /** On iOS it is the rate of AVPlayer, at which all but 0 means playing. */
  set playbackRate(rate: number) {
    this.rate = Math.fround(rate);
    if (Platform.OS === "ios") this.play();
  }

  play() {
    this.isMeantToPlay = true;
    this.setPlaying(this.status === "readyToPlay");
  }

  pause() {
    this.isMeantToPlay = false;
    this.setPlaying(false);
  }

  /** While it loads, it does not count as playing. The status is told first. */
  setStatus(status: "loading" | "readyToPlay") {
    const oldStatus = this.status;
    this.status = status;
    this.emit("statusChange", { status, oldStatus });
    this.setPlaying(this.isMeantToPlay && status === "readyToPlay");
  }

  release() {}

  private setPlaying(isPlaying: boolean) {
    if (isPlaying === this.playing) return;
    this.playing = isPlaying;
    queueMicrotask(() => this.emit("playingChange", { isPlaying }));
  }
}

replaceNativeModule("ExpoVideo", { VideoPlayer });
