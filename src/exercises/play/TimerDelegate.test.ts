/*
 * Reads the commands that the timer queues for the time bar and plays the bar's part by hand. No
 * clock runs here: time is up once a test marks a queued command completed.
 */
import { runInAction } from "mobx";
import { set } from "@/core/config/remoteSettings";
import { Observer } from "@/core/observer/Observer";
import { ObservableSkillGameState } from "./ObservableSkillGameState";
import { TimerDelegate } from "./TimerDelegate";

test("time is up only when the countdown has run down, and never with countdowns switched off", () => {
  const gameState = new ObservableSkillGameState({ started: true });
  gameState.remainingTime = 9000;
  const { commands } = gameState.timerCommandList;
  const timer = new TimerDelegate(new Observer(), { gameState });
  const onTimeUp = jest.fn();
  timer.startTimer({ onTimeUp });
  timer.stopAndResetTimer(4000);
  timer.startTimer({ onTimeUp });
  expect(commands).toMatchObject([
    { kind: "scaleX", scale: 0, duration: 9000 },
    { kind: "stopAndReset" },
    { kind: "scaleX", duration: 4000 },
  ]);
  // The first countdown was replaced before completing, so its callback stays silent too.
  expect(onTimeUp).not.toHaveBeenCalled();
  runInAction(() => {
    commands[2]!.state = "completed";
  });
  expect(onTimeUp).toHaveBeenCalledTimes(1);

  // Anything but true switches them off.
  set("isCountdownTime", "soon" as never);
  // Returns before it sets the time, so 4000 stays. `stopTimer` does not ask about countdowns and
  // adds the fourth command.
  timer.startAndResetTimer(7000, { onTimeUp });
  timer.stopTimer();
  expect([commands.length, gameState.remainingTime]).toEqual([4, 4000]);
});
