import {
  AudioModule,
  AudioQuality,
  IOSOutputFormat,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from "expo-audio";
import { Linking, Platform } from "react-native";
import { files } from "../files";
import { playThroughSpeaker } from "../playThroughSpeaker";
import { encodeWav } from "./encodeWav";
import { getLoudness } from "./getLoudness";
import type { Recorder, Recording, RecordingOptions } from "./types";

const TICK = 100;

const common = { isMeteringEnabled: true, numberOfChannels: 1, bitRate: 32_000 };

/** Speech needs little: small files that can still be understood. */
const format = Platform.select({
  ios: {
    extension: ".wav",
    sampleRate: 22_050,
    outputFormat: IOSOutputFormat.LINEARPCM,
    audioQuality: AudioQuality.LOW,
    linearPCMBitDepth: 16,
    linearPCMIsBigEndian: false,
    linearPCMIsFloat: false,
  },
  default: { extension: ".3gp", sampleRate: 16_000, outputFormat: "3gp", audioEncoder: "amr_nb" },
});

const toLoudness = (decibels = Number.NEGATIVE_INFINITY) => Math.min(1, 10 ** (decibels / 20));

/** Android's recorder writes compressed sound only: the samples come from the microphone's stream. */
async function recordSamples(path: string, onProgress: RecordingOptions["onProgress"]): Promise<Recording> {
  const stream = new AudioModule.AudioStream({ sampleRate: 16_000, channels: 1, encoding: "float32" });
  const parts: Float32Array[] = [];
  await stream.start();
  const { sampleRate } = stream;
  const listener = stream.addListener("audioStreamBuffer", ({ data, timestamp }) => {
    const samples = new Float32Array(data).slice();
    parts.push(samples);
    onProgress?.({ seconds: timestamp, loudness: getLoudness(samples) });
  });
  const end = async () => {
    listener.remove();
    stream.stop();
    stream.release();
  };
  return { stop: () => end().then(() => files.write(path, encodeWav(parts, sampleRate))), cancel: end };
}

export const recorder = {
  requestPermission: async () => (await requestRecordingPermissionsAsync()).granted,
  openSettings: () => Linking.openSettings(),
  async start(path, { isWav, onProgress } = {}) {
    if (isWav && format.extension !== ".wav") return recordSamples(path, onProgress);
    await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
    const device = new AudioModule.AudioRecorder({ ...common, ...format });
    try {
      await device.prepareToRecordAsync();
      device.record();
    } catch (error) {
      await playThroughSpeaker();
      throw error;
    }
    const ticks = setInterval(() => {
      const { durationMillis, metering } = device.getStatus();
      onProgress?.({ seconds: durationMillis / 1000, loudness: toLoudness(metering) });
    }, TICK);
    const end = async () => {
      clearInterval(ticks);
      try {
        await device.stop();
      } finally {
        await playThroughSpeaker();
      }
      if (!device.uri) throw new Error("The recording left no file.");
      return device.uri;
    };
    return {
      stop: async () => files.write(path, await files.readBytes(await end())),
      cancel: async () => void (await end()),
    };
  },
} satisfies Recorder;
