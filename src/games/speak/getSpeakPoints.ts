import { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { calculatePointAnswer } from "@/exercises/points/calculatePointAnswer";

/** The points of a spoken answer: only its score counts, from 0 to 100, and no time. */
export const getSpeakPoints = (speakScore: number, isPlayNotPoint: boolean): number =>
  calculatePointAnswer({
    mode: ModeMixGame.SPEAK,
    scorePerWordFirst: config.speak.scorePerWordFirst,
    speakScore,
    isPlayNotPoint,
  });
