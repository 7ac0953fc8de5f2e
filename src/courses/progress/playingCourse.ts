/*
 * Stores one map per user, from course id to the last unit and lesson, with reads and saves
 * passing through one shared inTurn.
 */
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { createTurns } from "@/core/utils/createTurns";

export interface StoredPosition {
  unitId: string | number;
  lessonId: string | number;
}

const inTurn = createTurns();
const getKey = (userId: string) => `${KeyStorage.PLAYING_COURSE}_${userId}`;
const readAll = (userId: string) => KeyValueStorage.getObject<Record<string, StoredPosition>>(getKey(userId));

/** Where a learner was last in each course. */
export const playingCourse = {
  read: (userId: string, courseId: string | number): Promise<StoredPosition | undefined> =>
    inTurn(async () => (await readAll(userId))?.[courseId]),

  save: (userId: string, courseId: string | number, { unitId, lessonId }: StoredPosition): Promise<void> =>
    inTurn(async () => {
      const position = { unitId: String(unitId), lessonId: String(lessonId) };
      // The whole map is written back, so the other courses' positions must be spread in first. It
      // calls readAll because read would ask for a turn inside this one.
      await KeyValueStorage.saveObj(getKey(userId), { ...(await readAll(userId)), [courseId]: position });
    }),
};
