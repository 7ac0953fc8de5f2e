import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { isEarlierDay } from "../day/isEarlierDay";

const { FIRST_DAY_SHOW_TOOL_TIP, SECOND_DAY_SHOW_TOOL_TIP } = KeyStorage;

async function read() {
  const [first, second] = await Promise.all([
    KeyValueStorage.getString(FIRST_DAY_SHOW_TOOL_TIP),
    KeyValueStorage.getString(SECOND_DAY_SHOW_TOOL_TIP),
  ]);
  return { first, second, isLaterDay: isEarlierDay(first) };
}

/** On which days the learner found the way to the check-in: the second time the note has done its work. */
export const checkInTipDays = {
  /** Whether the learner knows the check-in from an earlier day, and has not been reminded of it. */
  async isTipDue(): Promise<boolean> {
    const { second, isLaterDay } = await read();
    return second === undefined && isLaterDay;
  },

  async record(): Promise<void> {
    const { first, second, isLaterDay } = await read();
    const now = new Date().toISOString();
    if (first === undefined) await KeyValueStorage.saveString(FIRST_DAY_SHOW_TOOL_TIP, now);
    else if (second === undefined && isLaterDay)
      await KeyValueStorage.saveString(SECOND_DAY_SHOW_TOOL_TIP, now);
  },
};
