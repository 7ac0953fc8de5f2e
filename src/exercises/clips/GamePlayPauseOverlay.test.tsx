/*
 * Checks with fake timers that hiding is a matter of each overlay by itself, and that a touch on
 * hidden buttons doesn't reach `playPause`.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { get } from "@/core/config/remoteSettings";
import { GamePlayPauseOverlay } from "./GamePlayPauseOverlay";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("each overlay hides its own buttons, and the first touch only brings them back", async () => {
  const playPause = jest.fn();
  // One element placed twice still gives two instances, each with its own state and timer.
  const overlay = (
    <GamePlayPauseOverlay
      paused={false}
      rate={1}
      isLoading={false}
      autoHidden
      playPause={playPause}
      setToggleSlow={() => {}}
    />
  );
  await render(
    <>
      {overlay}
      {overlay}
    </>,
  );
  const countButtons = () => screen.queryAllByTestId("PLAY_PAUSE_BTN").length;
  const touch = () => fireEvent.press(screen.getAllByTestId("VIDEO_OVERLAY")[0]!);
  expect(countButtons()).toBe(2);
  // Moves on by the setting that the overlay reads too, inside `act` so that the change is
  // rendered before the count.
  await act(() => jest.advanceTimersByTime(get("timeDelayVideo")));
  expect(countButtons()).toBe(0);
  await touch();
  expect([countButtons(), playPause.mock.calls.length]).toEqual([1, 0]);
  await touch();
  expect(playPause).toHaveBeenCalledTimes(1);
});
