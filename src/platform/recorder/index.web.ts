import { files } from "../files";
import type { Recorder } from "./types";

const TICK = 100;

/** Tells how loud the microphone is, from 0 to 1. */
function createMeter(stream: MediaStream) {
  const context = new AudioContext();
  const analyser = context.createAnalyser();
  const samples = new Float32Array(analyser.fftSize);
  context.createMediaStreamSource(stream).connect(analyser);
  return {
    read() {
      analyser.getFloatTimeDomainData(samples);
      return Math.sqrt(samples.reduce((sum, sample) => sum + sample * sample, 0) / samples.length);
    },
    close: () => context.close(),
  };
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
  async start(path, { onProgress } = {}) {
    const stream = await openMicrophone();
    const device = new MediaRecorder(stream);
    const meter = createMeter(stream);
    const parts: Blob[] = [];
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
      await ended;
      closeMicrophone(stream);
      await meter.close();
    };
    return {
      async stop() {
        await end();
        await files.write(path, new Uint8Array(await new Blob(parts).arrayBuffer()));
      },
      cancel: end,
    };
  },
} satisfies Recorder;
