/*
 * Records the phone's microphone in one of two ways. The usual one lets the library's recorder
 * write a file, which is moved to the wanted path at the end. Where WAV is asked for and the
 * platform's format is another, raw samples are gathered in memory and encoded on stopping. Either
 * way the caller gets a recording whose `stop` or `cancel` gives the native objects back, so one
 * of the two has to be called.
 */
import {
  AudioModule,
  AudioQuality,
  type AudioRecorder,
  IOSOutputFormat,
  requestRecordingPermissionsAsync,
} from "expo-audio";
import { Linking, Platform } from "react-native";
import { audioSession } from "../audio-session";
import { files } from "../files";
import { encodeWav } from "./encodeWav";
import { getLoudness } from "./getLoudness";
import { takeRecording } from "./takeRecording";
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

/**
 * Full scale is 0 decibels, which gives 1; -20 gives 0.1, and a missing reading counts as minus
 * infinity, which gives 0.
 */
const toLoudness = (decibels = Number.NEGATIVE_INFINITY) => Math.min(1, 10 ** (decibels / 20));

/** Android's recorder writes compressed sound only: the samples come from the microphone's stream. */
async function recordSamples(path: string, onProgress: RecordingOptions["onProgress"]): Promise<Recording> {
  const stream = new AudioModule.AudioStream({ sampleRate: 16_000, channels: 1, encoding: "float32" });
  const parts: Float32Array[] = [];
  try {
    await stream.start();
  } catch (error) {
    stream.release();
    throw error;
  }
  // The WAV is labelled with the rate that the stream reports, not with the one that was asked
  // for.
  const { sampleRate } = stream;
  const listener = stream.addListener("audioStreamBuffer", ({ data, timestamp }) => {
    // `slice` copies the samples, so what is kept until the end does not depend on the event's own
    // buffer.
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

async function recordFile(path: string, onProgress: RecordingOptions["onProgress"]): Promise<Recording> {
  await audioSession.allowRecording();
  let device: AudioRecorder | undefined;
  // Held before the recorder is made, so that `release` can undo it even if making one throws;
  // `device` is still undefined then.
  const letGo = audioSession.hold();
  const release = () => {
    device?.release();
    letGo();
    return audioSession.playThroughSpeaker();
  };
  try {
    device = new AudioModule.AudioRecorder({ ...common, ...format });
    await device.prepareToRecordAsync();
    device.record();
  } catch (error) {
    await release();
    throw error;
  }
  const running = device;
  const ticks = setInterval(() => {
    const { durationMillis, metering } = running.getStatus();
    onProgress?.({ seconds: durationMillis / 1000, loudness: toLoudness(metering) });
  }, TICK);
  // Without `keepAt` the library's file is dropped. The device and the session are given back even
  // when stopping or moving fails.
  const end = async (keepAt?: string) => {
    clearInterval(ticks);
    try {
      await running.stop();
      if (!running.uri) throw new Error("The recording left no file.");
      await takeRecording(running.uri, keepAt);
    } finally {
      await release();
    }
  };
  return { stop: () => end(path), cancel: () => end() };
}

export const recorder = {
  requestPermission: async () => (await requestRecordingPermissionsAsync()).granted,
  openSettings: () => Linking.openSettings(),
  start: (path, { isWav, onProgress } = {}) =>
    (isWav && format.extension !== ".wav" ? recordSamples : recordFile)(path, onProgress),
} satisfies Recorder;
