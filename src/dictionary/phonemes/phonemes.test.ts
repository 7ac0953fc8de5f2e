/*
 * Checks how ARPAbet codes are written as IPA and how phonemes are played, with `sound.play`
 * replaced by a spy, so that no sound is needed.
 */
import { sound } from "@/platform/sound";
import { cmuIpaHelper } from "./cmuIpaHelper";
import { pronounceSyllable, pronounceSyllableCMU } from "./pronounceSyllable";

afterEach(() => jest.restoreAllMocks());

// "AH0" keeps its stress digit and so is no code: it stays as it is, yet the known "L" makes the
// pieces join without a space. "constructor" must not count as a code just because objects inherit
// that name.
test.each([
  ["HH AH  L OW", "həloʊ", true],
  ["AH0 L", "AH0l", true],
  ["XX constructor", "XX constructor", false],
  ["SIL", " ", true],
  ["", "", false],
])("the codes %j are written %j", (codes, letters, isIpa) => {
  expect([cmuIpaHelper.cmuToIpa(codes), cmuIpaHelper.checkIsIpa(codes)]).toEqual([letters, isIpa]);
});

test("every phoneme has a sound, by its code and by its letters", async () => {
  const play = jest.spyOn(sound, "play").mockResolvedValue();
  await pronounceSyllableCMU("", Object.keys(cmuIpaHelper.ipaMap));
  await pronounceSyllable("", Object.values(cmuIpaHelper.ipaMap));
  // The map has 40 codes. SIL has blank letters and so no sound, which leaves 39 for each of the
  // two players.
  expect(play).toHaveBeenCalledTimes(2 * 39);
});

test.each([
  ["in their order", ["HH", "AH"], undefined, [0, "heard", 1, "heard", -1], true],
  ["one alone", ["HH", "AH"], 1, [1, "heard", -1], true],
  ["all, when that one is not there", ["HH"], 5, [0, "heard", -1], true],
  ["but for those without a sound", ["SIL", "XX"], undefined, [0, 1, -1], false],
])("phonemes are said %s", async (_case, codes, single, expected, wasHeard) => {
  const steps: unknown[] = [];
  jest.spyOn(sound, "play").mockImplementation(async () => {
    // Puts "heard" off a little, so the expected order comes out only if the player waits for each
    // sound.
    await Promise.resolve();
    steps.push("heard");
  });
  expect(await pronounceSyllableCMU("", codes, (index) => steps.push(index), single)).toBe(wasHeard);
  expect(steps).toEqual(expected);
});
