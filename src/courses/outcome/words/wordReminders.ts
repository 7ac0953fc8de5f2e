import { KeyValueStorage } from "@/core/storage/KeyValueStorage";

/** So many reminders are shown to a learner at most. */
export const numCheckShowRemind = 10;

const getKey = (userId: string) => `ADD_WORDS_REMINDERS_${userId}`;

/** How often a learner was reminded to save the words of a lesson. */
export const wordReminders = {
  async count(userId: string): Promise<number> {
    return Number(await KeyValueStorage.getString(getKey(userId))) || 0;
  },

  async set(userId: string, count: number): Promise<void> {
    await KeyValueStorage.saveString(getKey(userId), String(count));
  },
};
