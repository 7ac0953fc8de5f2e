import { File, Paths } from "expo-file-system";
import { Platform } from "react-native";
import { Emitter, replaceNativeModule } from "./replaceNativeModule";

const isOldAndroid = () => Platform.OS === "android" && Platform.Version < 33;

/** On iOS these are all that it takes; before Android 13 it names none, and takes any. */
const LOCALES = ["de-DE", "en-GB", "en-US", "fr-CA", "fr-FR", "zh-CN", "zh-TW"];

interface Options {
  lang: string;
  continuous: boolean;
  recordingOptions?: { outputFileName: string };
}

/** Its events come later than the call, as they do from another thread. */
class NativeRecogniser extends Emitter {
  /** Set while the microphone is open. */
  options?: Options;
  /** It never tells that it has ended. */
  isStuck = false;
  lastLanguage?: string;
  private hasHeard = false;

  supportsRecording = () => !isOldAndroid();

  getSupportedLocales = async () => ({ locales: isOldAndroid() ? [] : LOCALES });

  /** On iOS for the phone's own language, which stands for one that it can't understand. */
  isRecognitionAvailable = () => Platform.OS === "android";

  start = (options: Options) => {
    this.options = options;
    this.lastLanguage = options.lang;
    this.hasHeard = false;
    if (Platform.OS === "ios" && !LOCALES.includes(options.lang)) this.fail("language-not-supported");
  };

  stop = () => {
    if (this.options && !this.hasHeard && Platform.OS === "android") this.fail("client");
    else this.end();
  };

  abort = () => this.fail("aborted");

  /** The learner says something and pauses. */
  hear(transcript: string, isFinal = true) {
    this.hasHeard = true;
    this.send("result", { results: [{ transcript }], isFinal });
    if (!this.options?.continuous || isOldAndroid()) this.end();
  }

  fail(error: string) {
    this.send("error", { error, message: error });
    this.end();
  }

  private end() {
    if (this.isStuck) return;
    const name = this.options?.recordingOptions?.outputFileName;
    const file = name ? new File(Paths.cache, name) : undefined;
    file?.writeSync("RIFF");
    this.options = undefined;
    this.send("audioend", { uri: file?.uri ?? null });
    this.send("end");
  }

  private send(name: string, event?: object) {
    setImmediate(() => this.emit(name, event));
  }
}

export const nativeRecogniser = replaceNativeModule("ExpoSpeechRecognition", new NativeRecogniser());
