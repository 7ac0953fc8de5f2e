/*
 * Records in a browser with `MediaRecorder`, while an analyser on the same stream measures the
 * loudness at each tick. The pieces stay in memory until the recording is stopped; then they are
 * joined and written as they are, or decoded and encoded anew as WAV. Stopping and cancelling
 * share one ending, which waits for the recorder to finish before it lets go of the microphone and
 * the audio context.
 */
import { files } from "../files";
import { RecognitionFailure } from "../speech-recognition/RecognitionFailure";
import { encodeWav } from "./encodeWav";
import { getLoudness } from "./getLoudness";
import type { Recorder } from "./types";

const TICK = 100;

/** Tells how loud the microphone is, from 0 to 1. */
function createMeter(stream: MediaStream) {
  const context = new AudioContext();
  const analyser = context.createAnalyser();
  // One buffer serves all readings. It holds the latest `fftSize` samples, 2048 by default, so at
  // 48 kHz a reading covers about 43 ms and not the whole time since the last tick.
  const samples = new Float32Array(analyser.fftSize);
  context.createMediaStreamSource(stream).connect(analyser);
  return {
    read() {
      analyser.getFloatTimeDomainData(samples);
      return getLoudness(samples);
    },
    close: () => context.close(),
  };
}

const WAV_RATE = 16_000;

/** Browsers record compressed sound only. */
async function convertToWav(recorded: ArrayBuffer) {
  // Decoding resamples to the rate of the context, which is why the samples fit the `WAV_RATE`
  // given to `encodeWav`. The length of 1 does not cut the sound, as nothing is rendered here.
  const sound = await new OfflineAudioContext(1, 1, WAV_RATE)
    .decodeAudioData(recorded)
    .catch((error: DOMException) => {
      // A recording that ended before its first sample has nothing to decode.
      if (error.name !== "EncodingError") throw error;
    });
  return encodeWav(sound ? [sound.getChannelData(0)] : [], WAV_RATE);
}

const openMicrophone = () => navigator.mediaDevices.getUserMedia({ audio: true });

const closeMicrophone = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop();
};

export const recorder = {
  requestPermission: () =>
    openMicrophone().then(
      (stream) => {
        closeMicrophone(stream);
        return true;
      },
      // Without a microphone there is nothing to allow: whoever goes on is told so.
      (error: DOMException) => error.name !== "NotAllowedError",
    ),
  openSettings: async () => {},
  async start(path, { isWav, onProgress } = {}) {
    const stream = await openMicrophone().catch((error: DOMException) => {
      throw error.name === "NotFoundError" ? new RecognitionFailure("noMicrophone") : error;
    });
    const device = new MediaRecorder(stream);
    const meter = createMeter(stream);
    const parts: Blob[] = [];
    // Set up before the recording starts, so that a stop that comes by itself is noticed too and
    // `end` does not wait for an event that has already passed.
    const ended = new Promise<void>((resolve) => {
      device.onstop = () => resolve();
    });
    device.ondataavailable = ({ data }) => parts.push(data);
    device.start();
    const startedAt = performance.now();
    const ticks = setInterval(
      () => onProgress?.({ seconds: (performance.now() - startedAt) / 1000, loudness: meter.read() }),
      TICK,
    );
    const end = async () => {
      clearInterval(ticks);
      // It stops by itself when the microphone is unplugged.
      if (device.state !== "inactive") device.stop();
      // The last piece of data comes before the stop event, so `parts` is complete from here on.
      await ended;
      closeMicrophone(stream);
      await meter.close();
    };
    return {
      async stop() {
        await end();
        const recorded = await new Blob(parts).arrayBuffer();
        await files.write(path, isWav ? await convertToWav(recorded) : new Uint8Array(recorded));
      },
      cancel: end,
    };
  },
} satisfies Recorder;
