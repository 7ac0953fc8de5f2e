import { KeyValueStorage } from "@/core/storage/KeyValueStorage";

const getKey = (userId: string) => `COURSE_OPINIONS_${userId}`;

/** A learner is asked once about each course, however often they repeat it. */
export async function mayAskForOpinion(userId: string, courseId: string): Promise<boolean> {
  const asked = (await KeyValueStorage.getObject<string[]>(getKey(userId))) ?? [];
  if (asked.includes(courseId)) return false;
  await KeyValueStorage.saveObj(getKey(userId), [...asked, courseId]);
  return true;
}
