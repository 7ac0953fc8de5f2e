import { reportFailure } from "@/core/utils/reportFailure";
import { sound } from "@/platform/sound";
import type { SoundSource } from "@/platform/sound/types";

/** Returns at once: nobody waits for a sound, and a phone without one rewards all the same. */
const create = (source: SoundSource) => (): void => {
  sound.play(source, { volume: 0.6 }).catch((failure) => reportFailure(failure, "Playing a reward"));
};

export const rewardSounds = {
  playGoodReward: create(require("@/assets/sounds/reward-good.mp3")),
  playGreatReward: create(require("@/assets/sounds/reward-great.mp3")),
  playPassShortCut: create(require("@/assets/sounds/pass-short-cut.mp3")),
  playPassFinalExam: create(require("@/assets/sounds/pass-final-exam.mp3")),
  playSoundBuyIn: create(require("@/assets/sounds/purchase.mp3")),
};
