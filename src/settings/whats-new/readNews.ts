import { baseConstants } from "@/core/config/baseConstants";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";

const NOTES = "keyWhatsNewHistory";

/**
 * What this device's learner has read. News comes as a page that tells what is new up to this version of the app,
 * and as a list with a note for each version: what is read in one place is old in the other.
 */
export const readNews = {
  /** The versions whose notes were opened. */
  getNotes: async (): Promise<string[]> => (await KeyValueStorage.getObject<string[]>(NOTES)) ?? [],
  saveNotes: (versions: readonly string[]) => KeyValueStorage.saveObj(NOTES, versions),
  /** The version of the app in which the page was last opened. */
  getPage: () => KeyValueStorage.getString(KeyStorage.KEY_WHAT_NEW),
  savePage: () => KeyValueStorage.saveString(KeyStorage.KEY_WHAT_NEW, baseConstants.version),
  async isUpToDate(): Promise<boolean> {
    const { version } = baseConstants;
    return (await this.getPage()) === version || (await this.getNotes()).includes(version);
  },
};
