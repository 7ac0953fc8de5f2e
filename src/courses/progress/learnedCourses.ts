/*
 * Keeps a short list of course ids per user in key-value storage, read as empty while nothing is
 * stored.
 */
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";

const LIMIT = 5;
const getKey = (userId: string) => `${KeyStorage.COURSE_LEARNED}_${userId}`;

/** The courses that a learner studied lately. */
export const learnedCourses = {
  read: async (userId: string): Promise<readonly string[]> =>
    (await KeyValueStorage.getObject<string[]>(getKey(userId))) ?? [],

  async add(userId: string, courseId: string): Promise<void> {
    const ids = await learnedCourses.read(userId);
    // A known course keeps its place; a new one goes first, so a sixth pushes out the last.
    const all = ids.includes(courseId) ? ids : [courseId, ...ids];
    await KeyValueStorage.saveObj(getKey(userId), all.slice(0, LIMIT));
  },
};
