import { reportFailure } from "@/core/utils/reportFailure";
import { sound } from "@/platform/sound";
import type { SoundSource } from "@/platform/sound/types";

type Switch = () => boolean;

let isOn: Switch = () => true;

/** Says where the learner's choice is kept. It is asked at each sound. */
export function setSoundSwitch(soundSwitch: Switch): void {
  isOn = soundSwitch;
}

const create =
  (source: SoundSource, volume = 0.6) =>
  (): void => {
    if (isOn())
      sound.play(source, { volume }).catch((failure) => reportFailure(failure, "Playing a sound effect"));
  };

const playGreatReward = create(require("@/assets/sounds/reward-great.wav"));

/** All sound effects of the app. Each returns at once, and is silent while the learner has switched them off. */
export const soundEffects = {
  playTab: create(require("@/assets/sounds/tab.wav")),
  playChatBoxTap: create(require("@/assets/sounds/tap.wav"), 0.5),
  playSoundFlip: create(require("@/assets/sounds/flip.wav")),
  playCorrect: create(require("@/assets/sounds/correct.wav")),
  playInCorrect: create(require("@/assets/sounds/incorrect.wav")),
  playTextResultSpeakGame: create(require("@/assets/sounds/speech-result.wav")),
  playNoConnectSpeakGame: create(require("@/assets/sounds/no-connection.wav")),
  playGameWin: playGreatReward,
  playGameEndWind: create(require("@/assets/sounds/game-end.wav")),
  playGoodReward: create(require("@/assets/sounds/reward-good.wav")),
  playGreatReward,
  playExcellentReward: create(require("@/assets/sounds/reward-excellent.wav")),
  playPassShortCut: create(require("@/assets/sounds/pass-short-cut.wav")),
  playPassFinalExam: create(require("@/assets/sounds/pass-final-exam.wav")),
  playSoundBuyIn: create(require("@/assets/sounds/purchase.wav")),
};
