/*
 * Plays every effect twice, first with the switch off and then on, against the sound module for
 * Node, which records what was played.
 */
import { sound } from "@/platform/sound/index.node";
import { setSoundSwitch, soundEffects } from "./soundEffects";

test("no effect is heard while the learner has switched them off, and every one afterwards", () => {
  const effects = Object.values(soundEffects);
  let isOn = false;
  // The switch reads the variable, so changing isOn later is enough.
  setSoundSwitch(() => isOn);
  for (const play of effects) play();
  expect(sound.played).toEqual([]);
  isOn = true;
  for (const play of effects) play();
  // playGameWin and playGreatReward are one function under two keys; it runs for each, so the
  // counts agree.
  expect(sound.played).toHaveLength(effects.length);
});
