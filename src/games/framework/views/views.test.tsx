/*
 * Tests the start screen, the review cards and the countdown bar by rendering them and moving a
 * fake clock. The countdown tests drive the bar as the game does, by pushing commands to an
 * observable list, and then read the remaining time and the state of the commands. App changes are
 * played by setting the lifecycle by hand.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import {
  ObservableCommandList,
  ObservableScaleXCommand,
  ObservableStopCommand,
} from "@/exercises/commands/ObservableCommandList";
import { TimeBar } from "@/exercises/stage/TimeBar";
import { lifecycle } from "@/platform/lifecycle/index.node";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { GameStartScreen } from "./GameStartScreen";
import { ReviewMainViewWord } from "./ReviewMainViewWord";

// A string as component renders as a plain element of that name, so no icon font is needed.
jest.mock("@expo/vector-icons/Feather", () => "Feather");

const layout = { width: 390, height: 844 };
const noop = () => {};

// Time moves only when a test says so, which makes the exact remaining times below possible.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a burst of touches starts one game, and a later one the next", async () => {
  const playNow = jest.fn();
  await render(
    <GameStartScreen
      screenLayout={layout}
      name="Quiz"
      description=""
      icon="layers"
      back={noop}
      playNow={playNow}
    />,
  );
  const press = () => fireEvent.press(screen.getByTestId("START_BTN"));
  await press();
  await press();
  expect(playNow).toHaveBeenCalledTimes(1);
  // Moves the date without running any timers, so it is the time that has passed which lets the
  // third press through.
  jest.setSystemTime(Date.now() + 1001);
  await press();
  expect(playNow).toHaveBeenCalledTimes(2);
});

test("the last card starts the game at once, or after its back was seen", async () => {
  const playGame = jest.fn();
  // Only the fields that the cards need are given, hence the cast. The id equals the text.
  const terms = ["apple", "pear"].map(
    (vocabularyText) =>
      new ObservableVocabulary({
        vocabularyId: vocabularyText,
        vocabularyText,
        definitions: [
          { definitionId: "1", meaning: "fruit", wordClasses: [], definitionStatus: DefinitionStatus.ACTIVE },
        ],
      } as never),
  );
  await render(
    <ReviewMainViewWord
      screenLayout={layout}
      vocabularyList={terms}
      onSpeak={noop}
      onStopSpeak={noop}
      editVocab={noop}
      playGame={playGame}
    />,
  );
  const press = (id: string) => fireEvent.press(screen.getByTestId(id));
  await press("next");
  expect(screen.getByText("pear")).toBeOnTheScreen();
  // "pear" is the last of two and still shows its front, so the arrow starts the game.
  await press("next");
  expect(playGame).toHaveBeenCalledTimes(1);
  await press("Tap_here_or_card_to_flip");
  // With the back in view the arrow is disabled, and the count stays at 1 until the big button is
  // pressed.
  await press("next");
  expect(playGame).toHaveBeenCalledTimes(1);
  await press("Next_word");
  expect(playGame).toHaveBeenCalledTimes(2);
});

test("a countdown tells its time, stops when asked, and ends only when it has run out", async () => {
  const list = new ObservableCommandList();
  const state = { timerCommandList: list, remainingTime: 1000 };
  await render(<TimeBar state={state} />);
  // Pushes a countdown to 0 inside an action, as the list is observable state.
  const run = (duration: number) => {
    const command = new ObservableScaleXCommand(0, duration);
    runInAction(() => list.commands.push(command));
    return command;
  };
  const stopped = run(1000);
  jest.advanceTimersByTime(500);
  // Stopped after 500 of 1000 ms. The 5000 ms that follow must neither use up the rest nor
  // complete the command.
  runInAction(() => list.commands.push(new ObservableStopCommand()));
  expect(state.remainingTime).toBe(500);
  jest.advanceTimersByTime(5000);
  expect(stopped.state).toBe("waiting");
  // A new command for the remaining 500 ms, given 700 ms to run: it completes, and the time left
  // ends at 0 and not at -200.
  const ended = run(500);
  jest.advanceTimersByTime(700);
  expect(ended.state).toBe("completed");
  expect(state.remainingTime).toBe(0);
});

test("no countdown runs while the app is left: the game pauses, or goes on when the app is back", async () => {
  const list = new ObservableCommandList();
  const state = { timerCommandList: list, remainingTime: 1000 };
  const onLeave = jest.fn();
  await render(<TimeBar state={state} onLeave={onLeave} />);
  const command = new ObservableScaleXCommand(0, 1000);
  // No countdown is running yet, so leaving the app gives no call.
  lifecycle.setState("background");
  expect(onLeave).not.toHaveBeenCalled();
  // A countdown that arrives while the app is away asks for the pause at once.
  runInAction(() => list.commands.push(command));
  expect(onLeave).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(60_000);
  lifecycle.setState("foreground");
  // The minute in the background has cost nothing. Now 600 of 1000 ms are used, so 400 must be
  // left after the next minute away.
  jest.advanceTimersByTime(600);
  lifecycle.setState("background");
  expect(onLeave).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(60_000);
  expect([state.remainingTime, command.state]).toEqual([400, "waiting"]);
  lifecycle.setState("foreground");
  // After a stop there is nothing to pause, so leaving once more must not raise the count above 2.
  runInAction(() => list.commands.push(new ObservableStopCommand()));
  for (const state of ["background", "foreground"] as const) lifecycle.setState(state);
  expect(onLeave).toHaveBeenCalledTimes(2);
});
