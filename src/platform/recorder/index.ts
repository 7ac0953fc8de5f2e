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
import type { Recorder } from "./types";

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

export const recorder = {
  requestPermission: async () => (await requestRecordingPermissionsAsync()).granted,
  openSettings: () => Linking.openSettings(),
  async start(path, { onProgress } = {}) {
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
