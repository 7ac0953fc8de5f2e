import { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { calculatePointAnswer } from "@/exercises/points/calculatePointAnswer";

/** The points of a spoken answer: only its score counts, from 0 to 100, and no time. */
export const getSpeakPoints = (score: number, isPlayNotPoint: boolean): number =>
  calculatePointAnswer(
    0,
    config.speak.scorePerWordFirst,
    0,
    0,
    0,
    0,
    ModeMixGame.SPEAK,
    0,
    0,
    isPlayNotPoint,
    score,
  );
