import { act, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { phoneAudio, playShortSound } from "../testing/nativeAudio";
import { nativePlayer } from "../testing/nativeVideo";
import { FileVideo } from "./FileVideo";
import type { VideoHandle } from "./types";

const ref = createRef<VideoHandle>();
const events = {
  onReady() {},
  onTime() {},
  onPlayingChange: jest.fn(),
  onLoadingChange: jest.fn(),
  onEnd() {},
  onError() {},
};
const video = (rate: number) => (
  <FileVideo ref={ref} uri="https://videos.test/whales.mp4" title="Whales" rate={rate} {...events} />
);

test("a video waits until it is played, whatever speed is chosen, and then has that speed", async () => {
  await render(video(0.8));
  expect(nativePlayer.playing).toBe(false);
  await act(async () => ref.current?.play());
  // 0.8 changes when it is kept in single precision, while 1.25 and 0.5 do not; so this one is
  // only compared closely.
  expect(nativePlayer.playbackRate).toBeCloseTo(0.8);
  await screen.rerender(video(1.25));
  expect(nativePlayer.playbackRate).toBe(1.25);

  await act(async () => ref.current?.pause());
  await screen.rerender(video(0.5));
  // A new rate must not start a paused video, so it is applied only after the next play.
  expect(nativePlayer.playing).toBe(false);
  await act(async () => ref.current?.play());
  expect(nativePlayer.playbackRate).toBe(0.5);
});

test("a video that waits for more still counts as playing, until it is paused", async () => {
  await render(video(1));
  await act(async () => ref.current?.play());
  // Playing has just been told; forgetting that call lets the check below see only what waiting
  // causes.
  events.onPlayingChange.mockClear();
  await act(async () => nativePlayer.setStatus("loading"));
  expect(events.onLoadingChange).toHaveBeenLastCalledWith(true);
  expect(events.onPlayingChange).not.toHaveBeenCalled();
  await act(async () => nativePlayer.setStatus("readyToPlay"));
  expect(events.onLoadingChange).toHaveBeenLastCalledWith(false);

  await act(async () => nativePlayer.setStatus("loading"));
  // The player has stopped for loading already, so the pause itself must tell that playing is
  // over.
  await act(async () => ref.current?.pause());
  expect(events.onPlayingChange).toHaveBeenLastCalledWith(false);
});

test("the end of a short sound does not stop a playing video", async () => {
  await render(video(1));
  await act(async () => ref.current?.play());
  phoneAudio.wasSwitchedOff = false;
  playShortSound();
  expect(phoneAudio.wasSwitchedOff).toBe(false);
  await screen.unmount();
  // Leaving the screen must give back whatever kept the audio alive.
  expect([...phoneAudio.living]).toEqual([]);
});
