import { until } from "@/core/testing/until";
import { VoiceDelegate } from "./VoiceDelegate";

test("a voice has the device's name for it, and one that is not on the device reads as 'Automatic'", async () => {
  const voices = new VoiceDelegate({ currentSet: { learningLanguageCode: "en" } as never });
  expect(voices.getVoiceDisplay("en.Ann")).toBe("");
  await until(() => voices.getVoiceDisplay("en.Ann") !== "");
  expect(
    ["en.Ann", "com.apple.voice.compact.en-US.Samantha"].map((id) => voices.getVoiceDisplay(id)),
  ).toEqual(["Ann", "Automatic"]);
});
