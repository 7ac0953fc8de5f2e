import { Platform } from "react-native";
import { Emitter, replaceNativeModule } from "./replaceNativeModule";

/** The one that was made last. */
export let nativePlayer: VideoPlayer;

class VideoPlayer extends Emitter {
  readonly status = "readyToPlay";
  playing = false;
  private rate = 1;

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
    this.setPlaying(true);
  }

  pause() {
    this.setPlaying(false);
  }

  release() {}

  private setPlaying(isPlaying: boolean) {
    if (isPlaying === this.playing) return;
    this.playing = isPlaying;
    queueMicrotask(() => this.emit("playingChange", { isPlaying }));
  }
}

replaceNativeModule("ExpoVideo", { VideoPlayer });
