/*
 * Checks how a voice id turns into a name once the device's list has loaded. The list is kept per
 * language for the whole module, so the tests share it.
 */
import { until } from "@/core/testing/until";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { speech } from "@/platform/speech";
import { VoiceDelegate } from "./VoiceDelegate";

test("a voice has the device's name for it, and one that is not on the device reads as 'Automatic'", async () => {
  const voices = new VoiceDelegate({ currentSet: { learningLanguageCode: "en" } as never });
  // This first call only starts the loading; until the names arrive the text is empty.
  expect(voices.getVoiceDisplay("en.Ann")).toBe("");
  await until(() => voices.getVoiceDisplay("en.Ann") !== "");
  expect(
    ["en.Ann", "com.apple.voice.compact.en-US.Samantha"].map((id) => voices.getVoiceDisplay(id)),
  ).toEqual(["Ann", "Automatic"]);
});

test("where the device doesn't tell its voices, a chosen one reads as 'Automatic'", async () => {
  setFailureReporter(jest.fn());
  jest.spyOn(speech, "getVoices").mockRejectedValueOnce(new Error("No engine"));
  // French, because English was already asked for above and would not be loaded again.
  const voices = new VoiceDelegate({ currentSet: { learningLanguageCode: "fr" } as never });
  await until(() => voices.getVoiceDisplay("fr.Ann") === "Automatic");
});
