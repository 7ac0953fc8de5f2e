/*
 * Stands in for the native half of the audio library, so that tests can play and record without a
 * device. Players, recorders and streams enter `phoneAudio.living` as they are made and leave it
 * at `release`, after which the methods that call `check` throw. Players tell their state through
 * events. Those that keep the session also enter `keepers` when they play, and together with
 * `playing` this decides whether the sound counts as switched off.
 */
import { File, Paths } from "expo-file-system";
import { Platform } from "react-native";
import { encodeWav } from "../recorder/encodeWav";
import { Emitter, replaceNativeModule } from "./replaceNativeModule";

const isIos = Platform.OS === "ios";

/** What the phone does with sound, for tests to look at. */
export const phoneAudio = {
  mode: { playsInSilentMode: false, allowsRecording: false },
  /** The players, recorders and streams that have not been released. */
  living: new Set<Shared>(),
  /** Whether iOS was told to end all sound of the app, also that of other libraries. */
  wasSwitchedOff: false,
  hasMicrophone: true,
  // Worked out anew at each access, so it needs no upkeep when a player stops.
  get playing(): AudioPlayer[] {
    return [...players].filter(({ isPlaying }) => isPlaying);
  },
};

const players = new Set<AudioPlayer>();
const keepers = new Set<AudioPlayer>();

/**
 * Goes by the players that still sound, so callers set `isPlaying` to false before they call it.
 * One keeper is enough to prevent the switching off, even while it is paused.
 */
function deactivateSession() {
  if (isIos && keepers.size === 0 && phoneAudio.playing.length === 0) phoneAudio.wasSwitchedOff = true;
}

class Shared extends Emitter {
  constructor() {
    super();
    phoneAudio.living.add(this);
  }

  release() {
    phoneAudio.living.delete(this);
  }

  protected check() {
    if (!phoneAudio.living.has(this)) throw new Error("Cannot use shared object that was already released");
  }
}

/** As AVURLAsset, which goes by the ending of a file on the device. */
function canOpen(uri: string): boolean {
  if (!uri.startsWith("file:")) return !uri.includes("broken");
  const file = new File(uri);
  // On iOS the ending must fit the content: a file that begins with RIFF opens as `a.wav` but not
  // as `a.mp3`. Android takes both.
  return file.exists && (!isIos || uri.endsWith(file.textSync().startsWith("RIFF") ? ".wav" : ".mp3"));
}

class AudioPlayer extends Shared {
  isPlaying = false;
  private readonly isBroken: boolean;

  constructor(
    source: { uri: string } | null,
    _updateInterval: number,
    private readonly keepsSession: boolean,
  ) {
    super();
    players.add(this);
    this.isBroken = source === null || !canOpen(source.uri);
    // Told in a microtask, so that whoever makes the player can add a listener first. A player
    // without a source is broken too, but tells no error.
    if (source && this.isBroken) queueMicrotask(() => this.tell({ error: "Cannot Open" }));
  }

  play() {
    this.check();
    // Comes before the check for a broken source, so a keeper that can't play holds the session
    // too.
    if (this.keepsSession) keepers.add(this);
    if (this.isBroken) return;
    this.isPlaying = true;
    queueMicrotask(() => this.tell({ playing: true }));
  }

  pause() {
    this.check();
    this.isPlaying = false;
    if (!this.keepsSession) deactivateSession();
  }

  /** The recording has come to its end. */
  finish() {
    this.isPlaying = false;
    this.tell({ didJustFinish: true });
    deactivateSession();
  }

  /** It only leaves the library's list, and plays on. */
  remove() {
    this.check();
  }

  override release() {
    super.release();
    this.isPlaying = false;
    players.delete(this);
    // `delete` is true just for a player that was a keeper, so the release of another one leaves
    // the session alone.
    if (keepers.delete(this)) deactivateSession();
  }

  async seekTo() {
    await new Promise(setImmediate);
  }

  setPlaybackRate() {}

  private tell(status: object) {
    this.emit("playbackStatusUpdate", status);
  }
}

/** What the microphone hears. */
export const SAMPLES = new Float32Array([0, 0.5, -0.5]);

class AudioRecorder extends Shared {
  private readonly file: File;

  constructor({ extension }: { extension: string }) {
    super();
    this.file = new File(Paths.cache, `recording${extension}`);
  }

  get uri() {
    this.check();
    return this.file.uri;
  }

  async prepareToRecordAsync() {
    if (!phoneAudio.hasMicrophone) throw new Error("Failed to prepare recorder");
  }

  record() {
    if (isIos && !phoneAudio.mode.allowsRecording) throw new Error("Recording not allowed on iOS");
  }

  getStatus() {
    this.check();
    return { durationMillis: 100, metering: -20 };
  }

  async stop() {
    this.check();
    // A `.wav` recording holds real samples that can be decoded; one with another ending gets a
    // short fixed text.
    await this.file.write(this.file.name.endsWith(".wav") ? encodeWav([SAMPLES], 22_050) : "....ftyp3gp4");
  }
}

class AudioStream extends Shared {
  readonly sampleRate = 16_000;

  async start() {
    if (!phoneAudio.hasMicrophone) throw new Error("The microphone can't be opened");
    // The samples come after `start` has resolved, once, and with the same content.
    setImmediate(() => this.emit("audioStreamBuffer", { data: SAMPLES.buffer, timestamp: 0.1 }));
  }

  stop() {}
}

replaceNativeModule("ExpoAudio", {
  AudioPlayer,
  AudioRecorder,
  AudioStream,
  async setAudioModeAsync(mode: Partial<typeof phoneAudio.mode>) {
    // What a call leaves out goes back to false and doesn't keep its earlier value.
    phoneAudio.mode = { playsInSilentMode: false, allowsRecording: false, ...mode };
  },
});

beforeEach(() => Object.assign(phoneAudio, { wasSwitchedOff: false, hasMicrophone: true }));

/** Another part of the app plays a short sound to its end. */
export function playShortSound(): void {
  // With `keepsSession` false and no keeper or other player sounding, its end sets
  // `wasSwitchedOff` on iOS.
  const player = new AudioPlayer({ uri: "https://sounds.test/ding.mp3" }, 500, false);
  player.play();
  player.finish();
  player.release();
}
