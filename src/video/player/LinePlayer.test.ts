/*
 * Checks the line player without a real video: a small object takes play, pause and seek, and
 * reports back as a surface would. Each test opens a player, moves the video in steps of a tenth
 * of a second or sends single reports, and looks at the state that follows. Timers are faked, so
 * pauses and waits pass at once when the clock is advanced.
 */
import type { VideoHandle } from "@/platform/video/types";
import { LinePlayer, type LinePlayerHooks } from "./LinePlayer";

/**
 * Cues are in milliseconds, while the surface counts in seconds. The third line begins at 4000,
 * just where the second ends, so one report at 4 s is both an end and a beginning.
 */
const lines = [
  { seq: 1, transcript: "One", cueStart: 1000, cueEnd: 2000 },
  { seq: 2, transcript: "Two", cueStart: 3000, cueEnd: 4000 },
  { seq: 3, transcript: "Three", cueStart: 4000, cueEnd: 6000 },
];

/** A player whose video moves when told; `watch` lets it play up to a second, or until it jumps. */
function open(hooks: LinePlayerHooks = {}, range = { start: 0 }) {
  const player = new LinePlayer(hooks);
  const video = { time: 0, isPlaying: false, seeks: [] as number[] };
  const change = (isPlaying: boolean) => {
    video.isPlaying = isPlaying;
    player.onPlayingChange(isPlaying);
  };
  const surface: VideoHandle = {
    play: () => change(true),
    pause: () => change(false),
    seek: (seconds) => {
      video.time = seconds;
      video.seeks.push(seconds);
    },
  };
  player.connect(surface);
  player.load(lines, range);
  player.onReady(7);
  const watch = (end: number) => {
    const jumps = video.seeks.length;
    while (video.isPlaying && video.time < end && video.seeks.length === jumps) {
      // Rounding keeps the steps on whole tenths, so that the sums do not drift past a cue's edge.
      video.time = Math.round((video.time + 0.1) * 10) / 10;
      player.onTime(video.time);
    }
  };
  return { player, video, watch };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("the line stays until the next one is said", () => {
  const { player, watch } = open();
  const seen = [0.5, 1.5, 2.5, 3.5, 5].map((time) => {
    watch(time);
    return player.lineIndex;
  });
  expect(seen).toEqual([-1, 0, 0, 1, 2]);
});

test("the video stops behind each line, and goes on when asked or by itself", () => {
  const onLineEnd = jest.fn();
  const { player, video, watch } = open({ onLineEnd });
  player.setPausesAfterLine(true);
  watch(7);
  expect([video.time, player.isPlaying, player.lineIndex]).toEqual([2, false, 0]);
  player.play();
  watch(7);
  expect([video.time, player.lineIndex]).toEqual([4, 1]);
  player.goesOnAfter = 2;
  player.play();
  watch(7);
  expect(video.time).toBe(6);
  jest.advanceTimersByTime(2000);
  expect(player.isPlaying).toBe(true);
  expect(onLineEnd.mock.calls).toEqual([[0], [1], [2]]);
});

test("who listens first reads the line some seconds after the pause, or on request; going on counts from then", () => {
  const { player, watch } = open();
  player.setPausesAfterLine(true);
  Object.assign(player, { showsTextAfter: 4, goesOnAfter: 2 });
  const after = (seconds: number) => {
    jest.advanceTimersByTime(seconds * 1000);
    return { isTextHeld: player.isTextHeld, isPlaying: player.isPlaying };
  };
  watch(7);
  expect(after(3.9)).toEqual({ isTextHeld: true, isPlaying: false });
  // This is 5.9 s after the pause: the text came at 4 s, and the 2 s for going on began only then,
  // so the video starts at 6 s.
  expect(after(2)).toEqual({ isTextHeld: false, isPlaying: false });
  expect(after(0.1).isPlaying).toBe(true);

  watch(7);
  // The next line begins where this one ends, and the video reports once more after it was stopped.
  player.onTime(4.1);
  expect([player.lineIndex, player.isTextHeld]).toEqual([1, true]);
  player.showText();
  expect(after(1.9)).toEqual({ isTextHeld: false, isPlaying: false });
  expect(after(0.1).isPlaying).toBe(true);
});

test("without pauses, who listens first reads a line while the next one is said", () => {
  const { player, watch } = open();
  player.showsTextAfter = 4;
  const seen = [1.5, 2.5, 3.5, 4.5, 5.5, 6.5].map((time) => {
    watch(time);
    return player.readIndex;
  });
  expect(seen).toEqual([undefined, 0, 0, 1, 1, 2]);
  player.goToLine(1);
  expect(player.readIndex).toBeUndefined();
});

test("a short line is repeated once for each time it was said, though old reports follow", () => {
  const onLineEnd = jest.fn();
  const { player, watch } = open({ onLineEnd });
  player.lines = [{ seq: 1, transcript: "Yes", cueStart: 1000, cueEnd: 1500 }];
  player.toggleRepeat();
  watch(7);
  // 1.6 s is nearer to where the jump began than to its target of 1000 ms, so the report is
  // dropped and cannot end the line again.
  player.onTime(1.6);
  expect([player.time, onLineEnd.mock.calls.length]).toEqual([1000, 1]);
});

test("a repeated line plays over and over, also the last one, which ends with the video", () => {
  const { player, video, watch } = open();
  player.toggleRepeat();
  watch(7);
  expect(video.seeks).toEqual([1]);
  player.goToLine(2);
  // The cue now ends at 9000 ms, beyond the 7 s of the video. `onEnd` checks the line against an
  // infinite time, so it counts as over and starts again at 4 s.
  player.lines = [...lines.slice(0, 2), { ...lines[2]!, cueEnd: 9000 }];
  watch(7);
  player.onEnd();
  expect([video.time, player.isPlaying, player.isEnded]).toEqual([4, true, false]);
});

test.each([3.999999, 3.999])("a jump that ends at %d s is on the line that begins at 4 s", (landed) => {
  const { player, video } = open();
  player.toggleRepeat();
  player.goToLine(1);
  player.next();
  player.onTime(landed);
  expect([player.lineIndex, video.seeks.at(-1)]).toEqual([2, 4]);
  player.toggleRepeat();
  player.setPausesAfterLine(true);
  player.goToLine(2);
  player.onTime(landed);
  expect([player.lineIndex, player.isPlaying]).toEqual([2, true]);
});

test("a line begins at its own millisecond, whatever the arithmetic of seconds", () => {
  const { player } = open();
  player.setLines([{ seq: 1, transcript: "One", cueStart: 1001, cueEnd: 2000 }]);
  player.onTime(1.001);
  expect(player.lineIndex).toBe(0);
});

test("reports from before a jump do not bring the old line back", () => {
  const { player } = open();
  player.goToLine(2);
  player.onTime(0.5);
  expect(player.lineIndex).toBe(2);
  // This report passes the target of 4000 ms and closes the jump, so the next one at 0.5 s counts
  // as a real move back.
  player.onTime(4.1);
  player.onTime(0.5);
  expect(player.lineIndex).toBe(-1);
});

test("only a wait that lasts is told", () => {
  const { player } = open();
  const wait = (milliseconds: number) => {
    player.onLoadingChange(true);
    jest.advanceTimersByTime(milliseconds);
    const { isLoading } = player;
    player.onLoadingChange(false);
    jest.advanceTimersByTime(1000);
    return [isLoading, player.isLoading];
  };
  expect([wait(300), wait(500)]).toEqual([
    [false, false],
    [true, false],
  ]);
});

test("a scene ends where it is cut, and begins there again", () => {
  const onEnd = jest.fn();
  // The cast lets `end` through, as the type of `range` is inferred from a default that has only
  // `start`.
  const { player, video, watch } = open({ onEnd }, { start: 3, end: 4 } as { start: number });
  expect(video.time).toBe(3);
  watch(7);
  expect([player.isEnded, video.isPlaying]).toEqual([true, false]);
  expect(onEnd).toHaveBeenCalledTimes(1);
  player.play();
  expect([video.time, player.isEnded]).toEqual([3, false]);
});

test("what covered the video gives it back as it was", () => {
  const { player } = open();
  player.pauseAll();
  // The second call finds the video already paused, and must not forget that it was playing before
  // the first.
  player.pauseAll();
  player.resume();
  expect(player.isPlaying).toBe(true);
  player.pause();
  player.pauseAll();
  player.resume();
  expect(player.isPlaying).toBe(false);
});

test("lines that begin at once are one step, forwards and backwards, and each can be asked for", () => {
  const starts = [1000, 3000, 3040, 5000];
  const { player, watch } = open();
  player.setLines(
    starts.map((cueStart, seq) => ({ seq, transcript: `${seq}`, cueStart, cueEnd: cueStart + 1000 })),
  );
  const press = (step: () => void) => {
    step();
    return player.lineIndex;
  };
  expect([player.next, player.next, player.next].map(press)).toEqual([0, 1, 3]);
  expect([player.previous, player.previous].map(press)).toEqual([1, 0]);
  player.goToLine(2);
  watch(3.5);
  expect(player.lineIndex).toBe(2);
});
