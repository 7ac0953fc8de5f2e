/*
 * Starts the tap sound at half volume and passes a rejected playback to the failure report.
 */
import { reportFailure } from "@/core/utils/reportFailure";
import { sound } from "@/platform/sound";

/** Nobody waits for it. */
export const playChatBoxTap = (): void => {
  sound
    .play(require("@/assets/sounds/tap.mp3"), { volume: 0.5 })
    .catch((failure) => reportFailure(failure, "Playing a tap"));
};
