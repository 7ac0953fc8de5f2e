/*
 * Renders the quick replies and presses them, to check what reaches `onQuickReply` and when.
 * `open` records each call as its own list, so the tests can tell several single answers from one
 * joint answer. The last test checks the sorting of languages without rendering.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { ChatQuickReplies } from "./ChatQuickReplies";
import { sortNativeLang } from "./chatScript";
import type { QuickReplies, SentReply } from "./QuickReplies";

jest.mock("@expo/vector-icons/Feather", () => "Feather");

/**
 * Only "zh" asks for a time, so one set of values covers replies with and without it.
 */
const values = ["en", "vi", "zh"].map((value) => ({ value, title: value, getTimePick: value === "zh" }));

async function open(quickReplies: Omit<QuickReplies, "values">, nextMessage?: { _id: string }) {
  const sent: SentReply[][] = [];
  await render(
    <ChatQuickReplies
      currentMessage={{ _id: "m1", quickReplies: { ...quickReplies, values } }}
      nextMessage={nextMessage}
      pickedTime={new Date(2025, 0, 31, 20, 5)}
      onQuickReply={(replies) => sent.push(replies)}
      sendText="Done"
    />,
  );
  return sent;
}

test("one answer is sent at once, with the time that it asks for", async () => {
  const sent = await open({ type: "radio", keyValue: "language" });
  await fireEvent.press(screen.getByText("vi"));
  await fireEvent.press(screen.getByText("zh"));
  // Two taps make two calls with one reply each, and `flat` joins them. The picked time of 20:05
  // is sent as "08:05 PM".
  expect(sent.flat()).toEqual([
    expect.objectContaining({ value: "vi", messageId: "m1", keyValue: "language" }),
    expect.objectContaining({ value: "zh", dateTimePicker: "08:05 PM" }),
  ]);
});

test("several answers are sent together, in the order of choosing", async () => {
  const sent = await open({ type: "checkbox" });
  // The second tap on "en" takes it back: zh, then zh en, then zh en vi, then zh vi.
  for (const value of ["zh", "en", "vi", "en"]) await fireEvent.press(screen.getByText(value));
  expect(sent).toEqual([]);
  await fireEvent.press(screen.getByText("Done"));
  expect(sent.map((replies) => replies.map(({ value }) => value))).toEqual([["zh", "vi"]]);
});

test("answers go when the chat has gone on, unless they are kept", async () => {
  await open({ type: "radio" }, { _id: "m2" });
  expect(screen.queryByText("vi")).toBeNull();
  await open({ type: "radio", keepIt: true }, { _id: "m2" });
  expect(screen.getByText("vi")).toBeOnTheScreen();
});

test("the learner's own language comes first", () => {
  const sorted = sortNativeLang(values, "zh").map(({ value, active }) => [value, active]);
  expect(sorted).toEqual([
    ["zh", true],
    ["en", undefined],
    ["vi", undefined],
  ]);
  // `toBe` asks for the very same array: with no match, nothing is copied or reordered.
  expect(sortNativeLang(values, "fr")).toBe(values);
});
