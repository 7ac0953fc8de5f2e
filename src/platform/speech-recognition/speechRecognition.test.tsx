/*
 * Checks the phone's listening against a fake native recogniser. A case calls `listen`, waits
 * until the fake has been given its options, then lets it hear or fail and looks at how `heard`
 * settles. The fake and the system version are shared, so each case must leave the recogniser
 * idle.
 */
import { Platform } from "react-native";
import { files } from "../files";
import { locale } from "../locale";
import { phoneAudio, playShortSound } from "../testing/nativeAudio";
import { nativeRecogniser } from "../testing/nativeRecogniser";
import { until } from "../testing/until";
import { speechRecognition } from "./index";

const PATH = "documents/take";
const whenListening = () => until(() => nativeRecogniser.options);
const setVersion = (version: number) => jest.spyOn(Platform, "Version", "get").mockReturnValue(version);

// From 33 on, one round of the recogniser serves the whole of continuous listening; a case that
// needs the older way sets its own version.
beforeEach(() => setVersion(34));

afterEach(async () => {
  // Checked after each case, as a recogniser left running would disturb the next one.
  expect(nativeRecogniser.options).toBeUndefined();
  expect([...phoneAudio.living]).toEqual([]);
  // The library's own copy of the voice.
  expect(await files.list("cache/")).toEqual([]);
  await files.delete(PATH);
});

test("a word is heard and recorded, though another sound ends meanwhile", async () => {
  const { heard } = speechRecognition.listen("en", { recordTo: PATH });
  // `listen` first waits for the one before, the audio session and the locales. Its listeners are
  // added only then, so anything heard sooner would be lost.
  await whenListening();
  playShortSound();
  expect(phoneAudio.wasSwitchedOff).toBe(false);
  nativeRecogniser.hear("apple");
  expect((await heard).text).toBe("apple");
  expect(await files.exists(PATH)).toBe(true);
});

test.each([31, 34])(
  "free speech goes on after pauses until it is stopped, at system level %d",
  async (level) => {
    setVersion(level);
    const { heard, stop } = speechRecognition.listen("en", { isContinuous: true });
    await whenListening();
    nativeRecogniser.hear("I like");
    await whenListening();
    nativeRecogniser.hear("green tea", false);
    await whenListening();
    stop();
    expect((await heard).text).toBe("I like green tea");
  },
);

// Only an interruption throws the recording away. When the network fails, the voice can still be
// played.
test.each([
  ["aborted", "interrupted", false],
  ["network", "offline", true],
])("the error %s is told as %s, with the recording kept: %s", async (error, problem, isKept) => {
  const { heard } = speechRecognition.listen("en", { isContinuous: true, recordTo: PATH });
  await whenListening();
  nativeRecogniser.fail(error);
  await expect(heard).rejects.toMatchObject({ problem });
  expect(await files.exists(PATH)).toBe(isKept);
});

test("stopped before it has begun, it never opens the microphone", async () => {
  const { heard, stop } = speechRecognition.listen("en", { isContinuous: true });
  // Nothing runs yet, so this only leaves a wish, which `listen` finds before it would start the
  // recogniser.
  stop();
  expect((await heard).text).toBe("");
});

test.each([true, false])(
  "a new one is not ended by the one before (which had begun: %s)",
  async (hasBegun) => {
    const first = speechRecognition.listen("en");
    if (hasBegun) await whenListening();
    const second = speechRecognition.listen("en");
    await expect(first.heard).rejects.toMatchObject({ problem: "interrupted" });
    await whenListening();
    // The first is over, so its `stop` must not reach the recogniser, which now belongs to the
    // second.
    first.stop();
    nativeRecogniser.hear("pear");
    expect((await second.heard).text).toBe("pear");
  },
);

test("a language is understood by the name that the device has for it, and offered only where it has one", async () => {
  const country = jest.spyOn(locale, "getCountry");
  // "en" in VN finds no "en-VN" and falls back to the usual "en-US", while GB has its own name.
  // "fr" has no usual country, so its code is doubled to "fr-FR". "vi" goes out as it is.
  for (const [code, own, expected] of [
    ["en", "VN", "en-US"],
    ["en", "GB", "en-GB"],
    ["fr", "VN", "fr-FR"],
    ["zh", undefined, "zh-CN"],
    ["vi", "VN", "vi"],
  ] as const) {
    country.mockReturnValue(own);
    nativeRecogniser.lastLanguage = undefined;
    const { heard } = speechRecognition.listen(code);
    // Caught at once, since the failure may come while the test still waits for the language.
    const result = heard.catch(({ problem }) => problem);
    await until(() => nativeRecogniser.lastLanguage);
    expect(nativeRecogniser.lastLanguage).toBe(expected);
    // Where the language was refused, there are no options left and nothing can be heard.
    if (nativeRecogniser.options) nativeRecogniser.hear("well");
    const isUnderstood = Platform.OS === "android" || code !== "vi";
    expect(await result).toEqual(isUnderstood ? expect.objectContaining({ text: "well" }) : "unavailable");
    expect(speechRecognition.isAvailable(code)).toBe(isUnderstood);
  }
});

test("a recogniser that never reports its end is given up, and what it has heard counts", async () => {
  // The limit of five seconds passes without real waiting; the three that stay real keep
  // asynchronous steps going.
  jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] });
  const { heard, stop } = speechRecognition.listen("en");
  await jest.advanceTimersByTimeAsync(0);
  await whenListening();
  nativeRecogniser.isStuck = true;
  nativeRecogniser.hear("apple", false);
  stop();
  // Just as long as `stopLimit`: the round is then given up without a failure, and the interim
  // "apple" is the result.
  await jest.advanceTimersByTimeAsync(5000);
  nativeRecogniser.isStuck = false;
  // Frees the fake itself, which `afterEach` expects to be idle.
  nativeRecogniser.abort();
  expect((await heard).text).toBe("apple");
  jest.useRealTimers();
});
