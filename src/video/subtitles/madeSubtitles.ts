import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DialogLine } from "@/state/video/VideoRecord";
import { videoAnswers } from "../catalogue/videoAnswers";

/** Lines by video. */
type Made = Readonly<Record<string, unknown>>;

/** A film has thousands of lines, and those of the oldest can be had again. */
const MOST_VIDEOS = 20;

const getKey = (userId: string) => `${KeyStorage.SAVE_GEN_SUB}_${userId}`;

let last: Promise<void> = Promise.resolve();

/** What the AI wrote for videos without subtitles, on this device. */
export const madeSubtitles = {
  async find(userId: string, videoId: string): Promise<readonly DialogLine[]> {
    await last;
    try {
      const made = await KeyValueStorage.getObject<Made>(getKey(userId));
      return videoAnswers.lines.parse(made?.[videoId] ?? []);
    } catch (failure) {
      reportFailure(failure, "made subtitles");
      return [];
    }
  },

  keep(userId: string, made: Made): void {
    const add = async () => {
      const stored = await KeyValueStorage.getObject<Made>(getKey(userId));
      const newest = Object.entries({ ...stored, ...made }).slice(-MOST_VIDEOS);
      await KeyValueStorage.saveObj(getKey(userId), Object.fromEntries(newest));
    };
    last = last.then(add).catch((failure) => reportFailure(failure, "made subtitles"));
  },
};
