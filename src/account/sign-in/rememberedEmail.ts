import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { isGuestEmail } from "../guestPasswords";

const KEY = "SIGN_IN_EMAIL";

/** The address that the learner typed last, so that nobody has to type it twice. */
export const rememberedEmail = {
  get: (): Promise<string | undefined> => KeyValueStorage.getString(KEY),

  async keep(email: string): Promise<void> {
    if (email && !isGuestEmail(email)) await KeyValueStorage.saveString(KEY, email);
  },

  async forget(email: string): Promise<void> {
    if ((await this.get()) === email) await KeyValueStorage.delete(KEY);
  },
};
