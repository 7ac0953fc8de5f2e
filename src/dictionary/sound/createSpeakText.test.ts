/*
 * Checks that a text which cannot be read aloud still calls `done` and leaves a message with the
 * reason.
 */
import { speech } from "@/platform/speech/index.node";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { hideMessage, shownMessage } from "@/ui-framework/messages/messages";
import { createSpeakText } from "./createSpeakText";

test.each([
  ["that no voice can read", "ja", /no voice/],
  ["whose voice breaks off", "en", /couldn't be played/],
])("a text %s ends with the reason", async (_, languageCode, reason) => {
  hideMessage();
  jest.spyOn(speech, "speak").mockRejectedValue(new Error("synthesis-failed"));
  const speakText = createSpeakText(
    new SpeakDelegate({ networkStore: { isConnected: false }, setStore: { currentSet: undefined } }),
  );
  // Only `done` resolves this, so a forgotten call would show as a timeout. The reason is shown in
  // the same turn, before the test goes on.
  await new Promise<void>((done) => speakText("tea", languageCode, done));
  expect(shownMessage.get()?.text).toMatch(reason);
});
